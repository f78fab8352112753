/*
 * Plays a clip that hits at three frames, each with about a third of the damage, and rolls for the
 * defence cut only when the clip is complete.
 */
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Three hits of fire, which may lower the physical defence of heroes of wisdom. */
export class Skill124_Yan_Long_Zhen_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIRE", "HIT_FIRE");
        this.shareHurt(0.333);
        this.createSeq(null, this.layer.back, [10, 15, 20]);
        SoundManager.audio.play("SKILL_FIRE_OUT");
    }

    protected override handleComplete(): void {
        super.handleComplete();
        const crack = new BuffData(Buff.PHYSICAL_DEFENCE_CUT, this.getParam(3), [this.getParam(2)]);
        // Targets are collected anew here, so the cut goes to those in the area at the end, which
        // need not be the ones the three hits struck.
        for (const target of this.collectTargets())
            if (isHero(target, Att.WIT) && MathUtils.checkOdds(this.getParam(1))) target.buff.add(crack);
    }
}
