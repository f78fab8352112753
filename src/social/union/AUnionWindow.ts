import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";

/** A window of the guild's ground; it stands in a hall of its own, so the ground need not be drawn meanwhile. */
export abstract class AUnionWindow<View extends LayoutEUI = LayoutEUI> extends TweenPanel<View> {
    constructor() {
        super(true, 1, "UNION_POP_BG_jpg");
        this.open_frame_hide = true;
    }
}
