/*
 * Stuns the foe for the time in parameter 1, without rolling odds here.
 */
import { ConstRole } from "../../battle/ConstRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { OddSkill } from "../OddSkill";

/** Stuns its target. */
export class Skill220_Lang_Ya_Ci extends OddSkill {
    protected override confirmExe(): void {
        const { foe } = this;
        // A stun that is already running is neither extended nor doubled, and no sound plays.
        if (!foe || foe.buff.isExist(Buff.STUNNED)) return;
        foe.buff.add(new BuffData(Buff.STUNNED, this.getParam(1), [ConstRole.RIGOR_STUN]));
        SoundManager.audio.play("HIT_PUNCH");
    }
}
