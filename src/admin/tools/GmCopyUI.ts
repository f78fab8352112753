import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { TextInput } from "../../engine/TextInput";

export class GmCopyUI extends LayoutEUI {
    declare readonly txtFromSid: TextInput;
    declare readonly txtFromUid: TextInput;
    declare readonly txtToSid: TextInput;
    declare readonly txtToUid: TextInput;
    declare readonly btnConfirm: Button;
    declare readonly btnClose: Button;

    constructor() {
        super("GM_COPY_UI");
        this.initBtnTouch([this.btnConfirm, this.btnClose]);
    }

    /** Server and player of the source, then of the target. */
    get fields(): [TextInput, TextInput, TextInput, TextInput] {
        return [this.txtFromSid, this.txtFromUid, this.txtToSid, this.txtToUid];
    }
}
