/*
 * Shows one centred picture, which is made in code; each call of initilize swaps its source.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { Image } from "../../engine/Image";
import { place } from "../../engine/Place";
import { setTouch } from "../../engine/Touch";

/** A picture as large as it is. */
export class TipImageUI extends LayoutEUI {
    /**
     * Created after super() returns and before the constructor places it.
     */
    private readonly image = new Image();

    constructor() {
        super("");
        setTouch(this, "none");
        place(this.image, { centerX: 0, centerY: 0 });
        this.addChild(this.image);
    }

    initilize(key: string): void {
        this.image.source = key;
    }
}
