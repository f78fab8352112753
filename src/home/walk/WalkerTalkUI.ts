import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

/** x of the tail's tip from the bubble's default left edge. */
const TAIL = 62;
/** Least width of the bubble on both sides of its tail. */
const MARGIN = 22;
const PADDING = 13;
/** By how many pixels tail and bubble overlap. */
const OVERLAP = 4;

export class WalkerTalkUI extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly imgBtm: Image;
    declare readonly txtWord: Label;

    constructor() {
        super("WALKER_TALK_UI", false, TAIL, 76);
        setTouch(this, "none");
    }

    /**
     * Fits the bubble's height to the text, and shifts it between `left` and `right`, which are relative to the tip of its tail.
     * `below`: the bubble is below the speaker, and its tail points up.
     */
    showWord(text: string, left: number, right: number, below: boolean): void {
        const { imgBG, imgBtm, txtWord } = this;
        const most = TAIL - MARGIN;
        const least = TAIL + MARGIN - imgBG.width;
        imgBG.x = Math.max(least, Math.min(most, Math.max(left + TAIL, Math.min(0, right + TAIL - imgBG.width))));
        txtWord.x = imgBG.x + PADDING;
        txtWord.text = text;
        imgBG.height = txtWord.textHeight + 20;
        imgBtm.scale.y = below ? -1 : 1;
        imgBtm.y = below ? OVERLAP - imgBtm.height : imgBG.height - OVERLAP;
        this.pivot.y = imgBtm.y + (below ? 0 : imgBtm.height);
    }
}
