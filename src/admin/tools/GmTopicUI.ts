import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { TextInput } from "../../engine/TextInput";

export class GmTopicUI extends LayoutEUI {
    declare readonly txt: TextInput;
    declare readonly btnOK: Button;
    declare readonly btnClose: Button;

    constructor() {
        super("GM_TOPIC_UI");
        this.initBtnTouch([this.btnOK, this.btnClose]);
    }
}
