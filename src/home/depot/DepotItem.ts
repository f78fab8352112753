/*
 * Draws one cell of the bag's grid from a good: picture, number, name, and the signs for a dot and
 * a lock. Selection is separate from the data: setting selected shows or hides an animated frame,
 * and reading it asks whether that frame is visible. The frame is created when the cell is first
 * selected and then kept.
 */
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { setTouch } from "../../engine/Touch";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { EquipVO } from "../../model/equip/EquipVO";
import type { GoodVO } from "../../model/good/GoodVO";

/** A stack or a piece of equipment in the bag. */
export class DepotItem extends AScrollItem<GoodVO> {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtNum: Label;
    declare readonly txtName: Label;
    declare readonly imgDot: Image;
    declare readonly imgLock: Image;
    private marker: MovieClip | null = null;

    constructor() {
        super("DEPOT_ITEM");
        setTouch(this, "self");
    }

    protected override showData(good: GoodVO): void {
        const { baseInfo, amount, quality } = good;
        // In sort type 1 a piece of equipment shows its score in place of the amount; other goods
        // keep the amount.
        const scored = good instanceof EquipVO && EquipProxy.instance.sortType === 1;
        this.imgKuang.source = good.iconKuang;
        this.imgIcon.source = baseInfo.icon;
        this.txtNum.text = String(scored ? good.score : amount.v);
        // A single good shows no number: an amount of 1 hides the label and 2 shows it. A score is
        // shown whatever its value.
        this.txtNum.visible = scored || amount.v > 1;
        this.txtName.text = baseInfo.name;
        this.txtName.textColor = ConstData.COLOR[quality];
        // One dot serves two cases: tokens that can hire a hero, and goods that can be opened.
        this.imgDot.visible = good.canEmploy || good.canOpen;
        this.imgLock.visible = good.lock > 0;
    }

    override get selected(): boolean {
        return this.marker?.visible ?? false;
    }
    override set selected(on: boolean) {
        // Created only when it is needed, so deselecting a cell that was never selected makes no
        // animation.
        if (on) this.marker ??= this.addMarker();
        if (this.marker) MethodUtils.mcVisible(this.marker, on);
    }

    private addMarker(): MovieClip {
        const marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));
        marker.scale.set(0.9);
        marker.position.set(2, 2);
        return this.addChild(marker);
    }
}
