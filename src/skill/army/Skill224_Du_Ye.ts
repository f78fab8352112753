/*
 * Poisons a foe that is not poisoned yet.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { OddSkill } from "../OddSkill";

/** Poisons its target. */
export class Skill224_Du_Ye extends OddSkill {
    protected override confirmExe(): void {
        const { foe } = this;
        if (!foe?.bool.isHurtPer || foe.buff.isExist(Buff.POISONED)) return;
        // The strength is fixed now from the current health: 3 percent of 450 gives ceil(13.5) =
        // 14, whatever the health is later.
        foe.buff.add(new BuffData(Buff.POISONED, this.getParam(2), [Math.ceil((this.getParam(1) * foe.vo.curHP.v) / 100)]));
        SoundManager.audio.play("SKILL_FAN");
    }
}
