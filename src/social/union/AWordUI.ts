/*
 * Wires the text field and the two buttons that AWordPanel listens to.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { TextInput } from "../../engine/TextInput";

/** The view of a window with one text field. */
export abstract class AWordUI extends LayoutEUI {
    declare readonly txtInput: TextInput;
    declare readonly btnOK: Button;
    declare readonly btnClose: Image;

    constructor(skin: string) {
        super(skin);
        this.initBtnTouch([this.btnOK]);
        this.initForm([this.txtInput], this.btnOK);
        // AWordPanel takes a press on anything but btnClose as a submit, so further buttons need
        // handling there.
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        // Keeps the previous text from reappearing.
        this.txtInput.text = "";
    }
}
