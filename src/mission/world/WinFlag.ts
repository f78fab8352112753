import { AssetDict } from "../../core/load/AssetDict";
import { MethodUtils } from "../../core/utils/MethodUtils";
import { MovieClip } from "../../engine/MovieClip";
import type { ATownItem } from "./ATownItem";

/** All that remains of a small place that was won with three stars, unless an errand looks for something there. */
export class WinFlag extends MovieClip {
    constructor(private readonly item: ATownItem) {
        super(AssetDict.getAni("SEQ_WIN_FLAG"));
        this.position.set(40, 65);
        this.scale.set(0.8);
        this.visible = false;
        item.addChild(this);
    }

    refresh(): void {
        const { item } = this;
        const won = item.vo.isComplete && item.vo.starFinish && !item.vo.findWanted().length;
        MethodUtils.mcVisible(this, won);
        if (!won) return;
        item.imgTown.visible = item.groupStar.visible = false;
        item.eventMode = "none";
    }
}
