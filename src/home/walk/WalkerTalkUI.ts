import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

/** Where the tail points, from the usual left end of the bubble. */
const TAIL = 62;
/** What the bubble keeps on both sides of its tail. */
const MARGIN = 22;
const PADDING = 13;
/** Of the tail and the bubble. */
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
     * Long lines make a higher bubble. It keeps off both ends of its room, counted from where its tail points and goes on pointing, up from
     * `below` or down.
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
