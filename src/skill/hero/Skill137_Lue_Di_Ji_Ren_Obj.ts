/*
 * Plays one clip and lets confirmHurt roll for two cuts on each target, in magic defence and in
 * rate of fire, which last equally long.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** May lower the magic defence and rate of fire of heroes of agility. */
export class Skill137_Lue_Di_Ji_Ren_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_SWORD", "HIT_SWORD");
        this.createSeq(null, this.layer.front, [10]);
        SoundManager.audio.play("SKILL_LUE_DI_JI_REN");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        // One roll decides both cuts: a failed roll or another kind of unit returns before either
        // is added, so a target gets both or none.
        if (!MathUtils.checkOdds(this.getParam(1)) || !isHero(target, Att.AGILITY)) return;
        target.buff.add(new BuffData(Buff.MAGIC_DEFENCE_CUT, this.getParam(4), [this.getParam(2)]));
        target.buff.add(new BuffData(Buff.RATE_OF_FIRE_CUT, this.getParam(4), [this.getParam(3)]));
    }
}
