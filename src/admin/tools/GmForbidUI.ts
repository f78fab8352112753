import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { TextInput } from "../../engine/TextInput";

export class GmForbidUI extends LayoutEUI {
    declare readonly txtID: TextInput;
    declare readonly btnLock: Button;
    declare readonly btnUnlock: Button;
    declare readonly btnClose: Button;

    constructor() {
        super("GM_FORBID_UI");
        this.initBtnTouch([this.btnLock, this.btnUnlock, this.btnClose]);
    }
}
