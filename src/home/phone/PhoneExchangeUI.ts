/*
 * Wires up the form for a gift code: the text field is tied to the OK button through initForm,
 * while the close image is set up as a plain touch target.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { TextInput } from "../../engine/TextInput";

/** Where a gift code is typed. */
export class PhoneExchangeUI extends LayoutEUI {
    declare readonly txtInput: TextInput;
    declare readonly btnOK: Button;
    declare readonly btnClose: Image;

    constructor() {
        super("PHONE_EXCHANGE_UI");
        this.initBtnTouch([this.btnOK]);
        this.initForm([this.txtInput], this.btnOK);
        this.initDisplayTouch([this.btnClose]);
    }
}
