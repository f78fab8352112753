/*
 * Lists the segments with their rewards in a vertical scroller, with one row per segment in the
 * order given.
 */
import type { SegmentInforVO } from "../../config/arena/SegmentInforVO";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { SegmentRewardItem } from "./SegmentRewardItem";

export abstract class SegmentRewardUI extends LayoutEUI {
    private readonly scroll = new ListScroller<SegmentInforVO>();

    /**
     * Only the top edge varies between skins; left edge and size of the list are fixed.
     */
    constructor(skin: string, item: new () => SegmentRewardItem, top: number) {
        super(skin);
        this.scroll.setPosition(293, top, 380, 370);
        this.scroll.setRender(item, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
    }

    initilize(segments: SegmentInforVO[]): void {
        this.scroll.dataList = segments;
        // Follows the new data, so that the reset applies to the list now shown.
        this.scroll.reset();
    }
}
