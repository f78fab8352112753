/*
 * Holds the name input and its buttons; the taps go out as panel events, and RenamePanel tells
 * them apart by name, taking any but the random and OK buttons as a wish to close.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { TextInput } from "../../engine/TextInput";

export class RenameUI extends LayoutEUI {
    declare readonly txtInput: TextInput;
    declare readonly btnOK: Button;
    declare readonly btnRand: Image;
    declare readonly btnClose: Image;

    constructor() {
        super("RENAME_UI");
        this.txtInput.isName = true;
        this.initBtnTouch([this.btnOK]);
        this.initForm([this.txtInput], this.btnOK);
        this.initDisplayTouch([this.btnRand, this.btnClose]);
    }
}
