import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";

export class ConfirmUI extends LayoutEUI {
    declare readonly txtInfor: Label;
    declare readonly btnOK: Button;

    constructor() {
        super("CONFIRM_UI");
        this.initBtnTouch([this.btnOK]);
    }
}
