import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

/** Width added to that of the text for the band's two fading ends. */
const FADING = 200;

/** A message that pops up; some screens keep one as a standing box. */
export class PopText extends LayoutEUI {
    declare readonly txt: Label;
    declare readonly imgBand: Image;

    constructor() {
        super("TIP_KUANG_UI", false, 300, 40, false);
        setTouch(this, "none");
    }

    /** Styled text. */
    set text(html: string) {
        this.visible = true;
        this.txt.textFlow = html;
        this.imgBand.width = Math.min(this.width, this.txt.textWidth + FADING);
    }
}
