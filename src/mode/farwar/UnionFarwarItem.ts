/*
 * Builds the marker of one stage from the state the stage has at that moment. Nothing here follows
 * later changes: UnionFarwarUI shows them by building new items.
 */
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import type { FarwarVO } from "../../model/union/FarwarVO";

/** A stage on the map: free, fought for or won. */
export class UnionFarwarItem extends LayoutEUI {
    declare readonly group: Box;
    declare readonly img: Image;
    declare readonly txt: Label;

    constructor({ baseInfo, isFinish, isLock }: FarwarVO) {
        super("UNION_FARWAR_ITEM", false, 16, 66);
        this.cursor = "pointer";
        this.eventMode = "static";
        this.txt.text = String(baseInfo.id);
        this.txt.visible = !isLock;
        FilterUtils.gray(this.img, isLock);
        // Being won goes before being locked: a stage with both flags gets the win flag and no
        // battle clip.
        if (isFinish) {
            this.group.removeFromParent();
            this.addClip("SEQ_WIN_FLAG").scale.set(0.8);
        } else if (isLock) this.addClip("SEQ_BATTLE_TIP");
    }

    /**
     * Places the clip at 16, 60 and returns it playing, so that the caller can still scale it. It
     * ignores the pointer, which leaves taps to the item.
     */
    private addClip(name: string): MovieClip {
        const clip = this.addChild(new MovieClip(AssetDict.getAni(name)));
        clip.position.set(16, 60);
        clip.eventMode = "none";
        clip.play();
        return clip;
    }
}
