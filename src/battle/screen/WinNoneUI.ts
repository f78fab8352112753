/*
 * Builds the victory view without rewards; with no data to wait for, the constructor calls
 * `showWord` itself.
 */
import type { Button } from "../../engine/Button";
import { AWinUI } from "./AWinUI";

export class WinNoneUI extends AWinUI {
    declare readonly btnClose: Button;

    constructor() {
        super("WIN_NONE_UI");
        this.initBtnTouch([this.btnClose]);
        this.showWord();
    }
}
