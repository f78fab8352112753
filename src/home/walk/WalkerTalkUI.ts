import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

export class WalkerTalkUI extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly imgBtm: Image;
    declare readonly txtWord: Label;

    constructor() {
        super("WALKER_TALK_UI", false, 62, 76);
        setTouch(this, "none");
    }

    /** Long lines make a higher bubble; its tail stays where it points. */
    showWord(text: string): void {
        this.txtWord.text = text;
        this.imgBG.height = this.txtWord.textHeight + 20;
        this.imgBtm.y = this.imgBG.height - 4;
        this.pivot.y = this.imgBtm.y + this.imgBtm.height;
    }
}
