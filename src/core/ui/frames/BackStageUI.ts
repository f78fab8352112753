/*
 * Builds the BACKSTAGE_UI layout and registers btnOK, which super() must have set.
 */
import type { Button } from "../../../engine/Button";
import { LayoutEUI } from "../../panel/LayoutEUI";

export class BackStageUI extends LayoutEUI {
    declare readonly btnOK: Button;

    constructor() {
        super("BACKSTAGE_UI");
        this.initBtnTouch([this.btnOK]);
    }
}
