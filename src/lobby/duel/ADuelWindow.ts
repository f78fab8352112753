import { TweenPanel } from "../../core/panel/TweenPanel";

/** A window of the arena; it stands in a hall of its own, so the arena need not be drawn meanwhile. */
export abstract class ADuelWindow extends TweenPanel {
    constructor() {
        super(true, 1, "IMG_DUEL_ENTER_BG_jpg");
        this.open_frame_hide = true;
    }
}
