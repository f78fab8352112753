/*
 * Holds the scrolling list of goals and the line with the time left. initilize() sorts and refills
 * the list and is run on opening and after each claim; showTime() rewrites only the time, so it
 * can be called often without disturbing the list.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { SevenProxy } from "../../model/task/SevenProxy";
import type { SevenVO } from "../../model/task/SevenVO";
import { ActivityText } from "./ActivityText";
import { SevenItem } from "./SevenItem";

/** The goals and the time left for them. */
export class SevenUI extends LayoutEUI {
    declare readonly txtTime: Label;
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<SevenVO>();

    constructor() {
        super("SEVEN_UI");
        this.scroll.setPosition(162, 130, 636, 340);
        this.scroll.setRender(SevenItem, { kind: "vertical", gap: 6 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    /** What can be claimed comes first. */
    initilize(): void {
        const { list } = SevenProxy.instance;
        // Ascending, so the smallest sortIndex stands on top. The order is worked out only here: a
        // goal whose sortIndex changes keeps its place until the next call.
        list.sort((a, b) => a.sortIndex - b.sortIndex);
        this.scroll.reset();
        this.scroll.dataList = list;
        this.showTime();
    }

    showTime(): void {
        const { isFinish, leftNum } = SevenProxy.instance.markVO;
        // leftNum is read as a time here, and only while the activity is still running.
        this.txtTime.text = isFinish
            ? Lang.load(ActivityText.ACTIVITY_OVER)
            : Lang.load(ActivityText.SEVEN_LEFT, null, TxtUtils.convertTimeDHMS(leftNum));
    }
}
