/*
 * Holds the form for the real name and the identity number and can empty it; the checks are made
 * in CertPanel.
 */
import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Button } from "../engine/Button";
import type { TextInput } from "../engine/TextInput";

export class CertUI extends LayoutEUI {
    declare readonly txtName: TextInput;
    /**
     * Sent only if it has exactly 18 characters after trimming.
     */
    declare readonly txtNum: TextInput;
    declare readonly btnSubmit: Button;

    constructor() {
        super("CERT_UI");
        this.initBtnTouch([this.btnSubmit]);
        this.initForm([this.txtName, this.txtNum], this.btnSubmit);
    }

    initilize(): void {
        this.txtName.text = this.txtNum.text = "";
    }
}
