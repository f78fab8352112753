/*
 * Sizes a tooltip to its text, which must be set before it is measured.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

export class TipStringUI extends LayoutEUI {
    declare readonly txt: Label;
    declare readonly bg: Image;

    constructor() {
        super("TIP_STRING_UI");
        setTouch(this, "none");
    }

    /** Fits the size to the text; the text's position is the padding. */
    initilize(html: string): void {
        const { txt, bg } = this;
        txt.textFlow = html;
        // The text's x counts on both sides: 120 of text at x 10 gives a background of 140.
        bg.width = txt.textWidth + 2 * txt.x;
        bg.height = txt.textHeight + 2 * txt.y;
        this.resize(bg.width, bg.height);
    }
}
