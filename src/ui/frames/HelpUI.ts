import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

const LEAST = 200;

export class HelpUI extends LayoutEUI {
    declare readonly txt: Label;
    declare readonly imgBG: Image;

    constructor() {
        super("HELP_TIP");
        setTouch(this, "self");
    }

    /** The page grows with its text. */
    initilize(html: string): void {
        const { txt, imgBG } = this;
        txt.textFlow = html;
        txt.height = txt.textHeight;
        imgBG.height = Math.max(LEAST, txt.y + txt.height + 40);
        this.height = imgBG.height;
    }
}
