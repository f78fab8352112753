/*
 * Shows the guild's number of won stages together with a vertical list of rewards, one
 * FarwarRewardItem for each. The scroller is made in code, so the constructor has to place it and
 * add it itself.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { FarwarProxy } from "../../model/union/FarwarProxy";
import type { FarwarRewardVO } from "../../model/union/FarwarRewardVO";
import { FarwarRewardItem } from "./FarwarRewardItem";
import { FarwarText } from "./FarwarText";

export class FarwarRewardUI extends LayoutEUI {
    declare readonly txtWin: Label;
    declare readonly btnClose: Image;
    readonly scroll = new ListScroller<FarwarRewardVO>();

    constructor() {
        super("UNION_FARWAR_REWARD_UI");
        this.scroll.setPosition(262, 144, 440, 350);
        this.scroll.setRender(FarwarRewardItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    /**
     * Reads count and rewards from FarwarProxy anew. After a claim the panel refreshes the
     * scroller alone, and the count keeps the text set here.
     */
    initilize(): void {
        const { rewards, finishNum } = FarwarProxy.instance;
        this.txtWin.text = Lang.load(FarwarText.UNION_STAGES, null, finishNum.v);
        this.scroll.dataList = rewards;
        this.scroll.reset();
    }
}
