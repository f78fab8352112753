/*
 * Holds the form for a new account and connects its inputs and buttons for AccountRegPanel, which
 * reads the texts itself. Nothing is checked here.
 */
import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Button } from "../engine/Button";
import type { Image } from "../engine/Image";
import type { TextInput } from "../engine/TextInput";

export class AccountRegUI extends LayoutEUI {
    declare readonly txtName: TextInput;
    declare readonly txtPwd0: TextInput;
    /**
     * The password once more; the panel refuses the input unless it equals txtPwd0.
     */
    declare readonly txtPwd1: TextInput;
    declare readonly btnOK: Button;
    declare readonly btnClose: Image;

    constructor() {
        super("ACCOUNT_REG_UI");
        this.initBtnTouch([this.btnOK]);
        this.initDisplayTouch([this.btnClose]);
        // The inputs are listed in the order in which the player fills them in, together with the
        // button that sends them.
        this.initForm([this.txtName, this.txtPwd0, this.txtPwd1], this.btnOK);
    }

    initilize(): void {
        this.txtName.text = this.txtPwd0.text = this.txtPwd1.text = "";
    }
}
