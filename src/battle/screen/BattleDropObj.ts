/*
 * Builds the picture of a dropped reward: icon, coloured name, a clip behind them and a flow
 * effect on the icon. Everything is set once in the constructor; afterwards update() just drives
 * the flow effect, which destroy() also ends.
 */
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import type { RewardVO } from "../../model/good/RewardVO";
import { FlowEffect } from "../../ui/effects/FlowEffect";

/** Goods of this quality or better glow as equipment does. */
const PRECIOUS = 4;

/** A reward that lies on the field. */
export class BattleDropObj extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    private readonly flow: FlowEffect;

    constructor({ baseInfo, equipVO }: RewardVO) {
        super("BATTLE_DROP_OBJ", false, 70, 230);
        // A concrete piece of equipment brings its own quality, which goes before that of its base
        // data.
        const quality = equipVO?.quality ?? baseInfo.quality;
        const shines = baseInfo.isEquip || quality >= PRECIOUS;
        // Plain goods of quality 3 get the "shadow" clip and those of quality 4 get "quality4";
        // equipment gets its quality clip even at 1.
        const glow = new MovieClip(AssetDict.getFac("SEQ_DROP_COLOR")?.clip(shines ? `quality${quality}` : "shadow"));
        glow.position.copyFrom(this.pivot);
        glow.play();
        // Index 0 puts the clip behind the icon and the name.
        this.addChildAt(glow, 0);
        this.imgIcon.source = baseInfo.icon;
        this.txtName.text = baseInfo.name;
        this.txtName.textColor = ConstData.COLOR[quality];
        this.eventMode = "none";
        this.flow = new FlowEffect(this.imgIcon, 2, 8);
    }

    update(): void {
        this.flow.update();
    }

    override destroy(): void {
        super.destroy();
        this.flow.destroy();
    }
}
