/*
 * Writes the text of a page and derives the height of background and view from it.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

const LEAST = 170;

export class TipPaperUI extends LayoutEUI {
    declare readonly txt: Label;
    declare readonly bg: Image;

    constructor() {
        super("TIP_PAPER_UI");
        setTouch(this, "none");
    }

    /** The page grows with its text. */
    initilize(html: string): void {
        this.txt.textFlow = html;
        // The text's y serves as margin above and below: y 30 with 200 of text gives 260, with 50
        // only 110, which is raised to 170.
        this.bg.height = Math.max(LEAST, 2 * this.txt.y + this.txt.textHeight);
        this.height = this.bg.height;
    }
}
