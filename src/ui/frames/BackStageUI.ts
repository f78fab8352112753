import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";

export class BackStageUI extends LayoutEUI {
    declare readonly btnOK: Button;

    constructor() {
        super("BACKSTAGE_UI");
        this.initBtnTouch([this.btnOK]);
    }
}
