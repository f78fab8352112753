/*
 * Sends one blade from the skill's centre to the left edge and another to the right edge, and
 * gives each target that is hurt a chance of a dodge cut on top of the normal damage.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { Ri_Yue_Obj } from "./parts/Ri_Yue_Obj";

/** Two blades move apart to both edges of the field, and may lower the dodge of the units they hit. */
export class Skill121_Ri_Yue_Zhan_Obj extends Skill_Run_Obj {
    private buffData!: BuffData;

    protected override overCreate(): void {
        const { _center, rect } = this;
        this.setHit("SEQ_HIT_SWORD", "HIT_SWORD");
        this.buffData = new BuffData(Buff.DODGE_CUT, this.getParam(3), [this.getParam(2)]);
        this.keep(new Ri_Yue_Obj(this)).initilize(_center.x, _center.y, rect.left, -1);
        this.keep(new Ri_Yue_Obj(this)).initilize(_center.x, _center.y, rect.right, 1);
        SoundManager.audio.play("SKILL_RI_YUE_ZHAN");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        // The roll is made anew for each confirmed hit, and the one BuffData built in overCreate
        // is shared by all targets that get it.
        if (MathUtils.checkOdds(this.getParam(1))) target.buff.add(this.buffData);
    }
}
