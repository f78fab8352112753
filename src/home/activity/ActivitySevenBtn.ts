/*
 * Shows the countdown and red dot of the seven-day goals and opens their window. The
 * REFRESH_RED_DOT event merely marks the dot as stale; the goals are searched at the next update,
 * so several events in between cost one search.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { SevenProxy } from "../../model/task/SevenProxy";
import { HomeActivityBtn } from "./HomeActivityBtn";

/** The goals of the first seven days. */
export class ActivitySevenBtn extends HomeActivityBtn {
    declare readonly txtTime: Label;
    declare readonly imgDot: Image;
    /** The red dot has to be recalculated. */
    private stale = true;

    constructor() {
        super("ACTIVITY_SEVEN_BTN", true);
        EventManager.addListener(EventName.REFRESH_RED_DOT, this.refreshDot, this);
        this.update();
    }

    private refreshDot(): void {
        this.stale = true;
    }

    override update(): void {
        const { markVO, list } = SevenProxy.instance;
        this.txtTime.visible = !markVO.isFinish;
        if (!markVO.isFinish) this.txtTime.text = TxtUtils.convertTimeDHMS(markVO.leftNum);
        // While the frame layer is hidden the mark stays set, so the dot is worked out at the
        // first update after it reappears. The time above is written regardless.
        if (!this.stale || !Layers.frameLayer.visible) return;
        this.stale = false;
        this.imgDot.visible = list.some(goal => goal.canGet);
    }

    override executeDown(): void {
        void this._panel.open("SevenPanel");
    }

    override destroy(): void {
        super.destroy();
        // Needs the same method and context as in the constructor to match that listener.
        EventManager.removeListener(EventName.REFRESH_RED_DOT, this.refreshDot, this);
    }
}
