import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";

/** A window of the arena with an opaque background of its own, so the arena is hidden meanwhile. */
export abstract class ADuelWindow<View extends LayoutEUI = LayoutEUI> extends TweenPanel<View> {
    constructor() {
        super(true, 1, "IMG_DUEL_ENTER_BG_jpg");
        this.open_frame_hide = true;
    }
}
