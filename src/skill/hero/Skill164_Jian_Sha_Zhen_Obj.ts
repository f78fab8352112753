/*
 * Shows a run of omens first and starts the clip that hits only when they are over. The stun
 * travels with the shared hurt data, while the defence cut is rolled for each target as it is
 * hurt.
 */
import { ConstRole } from "../../battle/ConstRole";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Omen_Obj } from "./parts/Skill_Omen_Obj";

/** Swords appear in the area, and then hit and stun everyone in it. */
export class Skill164_Jian_Sha_Zhen_Obj extends Skill_Omen_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_SWORD", "HIT_SWORD");
        this.hurtData.buffs.push(new BuffData(Buff.STUNNED, this.getParam(1), [ConstRole.RIGOR_STUN]));
        this.announce(5);
    }

    protected override showOmen(): void {
        super.showOmen();
        SoundManager.audio.play("SKILL_RUSH", 0);
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        // The roll is made anew for each target, so one strike can lower the defence of some units
        // and spare others.
        if (MathUtils.checkOdds(this.getParam(2)))
            target.buff.add(new BuffData(Buff.PHYSICAL_DEFENCE_CUT, this.getParam(4), [this.getParam(3)]));
    }
}
