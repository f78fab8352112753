import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

/** Where the tail points, from the usual left end of the bubble. */
const TAIL = 62;
/** What the bubble keeps on both sides of its tail. */
const MARGIN = 24;
const PADDING = 13;

export class WalkerTalkUI extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly imgBtm: Image;
    declare readonly txtWord: Label;

    constructor() {
        super("WALKER_TALK_UI", false, TAIL, 76);
        setTouch(this, "none");
    }

    /** Long lines make a higher bubble. It keeps off both ends of its room, counted from where its tail points and goes on pointing. */
    showWord(text: string, left: number, right: number): void {
        const { imgBG, txtWord } = this;
        const most = TAIL - MARGIN;
        const least = TAIL + MARGIN - imgBG.width;
        imgBG.x = Math.max(least, Math.min(most, Math.max(left + TAIL, Math.min(0, right + TAIL - imgBG.width))));
        txtWord.x = imgBG.x + PADDING;
        txtWord.text = text;
        this.imgBG.height = this.txtWord.textHeight + 20;
        this.imgBtm.y = this.imgBG.height - 4;
        this.pivot.y = this.imgBtm.y + this.imgBtm.height;
    }
}
