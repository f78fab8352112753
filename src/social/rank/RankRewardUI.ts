/*
 * Lists the reward ranges of a board, one RankRewardItem for each.
 */
import type { RankRewardInforVO } from "../../config/union/RankRewardInforVO";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { RankRewardItem } from "./RankRewardItem";

export class RankRewardUI extends LayoutEUI {
    private readonly scroll = new ListScroller<RankRewardInforVO>();

    constructor() {
        super("RANK_REWARD_UI");
        this.scroll.setPosition(290, 98, 380, 370);
        this.scroll.setRender(RankRewardItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
    }

    /**
     * May be called again with another board's ranges: the scroller is built once and only its
     * data changes.
     */
    initilize(rows: RankRewardInforVO[]): void {
        this.scroll.dataList = rows;
        this.scroll.reset();
    }
}
