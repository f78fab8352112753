import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

/** A message that pops up; some screens keep one as a standing box. */
export class PopText extends LayoutEUI {
    declare readonly txt: Label;

    constructor() {
        super("TIP_KUANG_UI", false, 300, 40, false);
        setTouch(this, "none");
    }

    /** Styled text. */
    set text(html: string) {
        this.visible = true;
        this.txt.textFlow = html;
    }
}
