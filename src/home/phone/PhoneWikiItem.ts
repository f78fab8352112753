/*
 * Shows one good in the grid with an animated frame for the selection. The good is kept in the tip
 * field of the base class and drawn by showGood, so the tip and the picture come from one value.
 * Selection lives in the visibility of the marker.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { AssetDict } from "../../core/load/AssetDict";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { showGood } from "../../ui/faces";
import { BaseTipItem } from "../../ui/items/BaseTipItem";

/** A good that explains itself. */
export class PhoneWikiItem extends BaseTipItem {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    /**
     * Made per item, as each cell shows or hides its own frame.
     */
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));

    constructor() {
        super("PHONE_WIKI_ITEM");
        this.marker.scale.set(0.9);
        this.marker.position.set(2, 2);
        this.addChild(this.marker);
        // Runs the setter so that a new cell starts with its marker hidden.
        this.selected = false;
    }

    get data(): GoodInforVO {
        // The cast holds because the setter below accepts nothing but goods.
        return this._tipData as GoodInforVO;
    }
    set data(good: GoodInforVO) {
        this._tipData = good;
        showGood(this, good);
    }

    get selected(): boolean {
        return this.marker.visible;
    }
    set selected(on: boolean) {
        // The helper takes the clip and the flag together, so switching goes through it and not
        // through visible directly.
        MethodUtils.mcVisible(this.marker, on);
    }
}
