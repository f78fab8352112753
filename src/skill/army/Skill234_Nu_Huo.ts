/*
 * Gives the foe one more hit of `getHurtValue`; without a foe there is neither damage nor sound.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { OddSkill } from "../OddSkill";

/** An additional hit. */
export class Skill234_Nu_Huo extends OddSkill {
    protected override confirmExe(): void {
        const { foe, hit } = this;
        if (!foe) return;
        hit.value.setv(this.getHurtValue());
        foe.setHurt(hit);
        SoundManager.audio.play("SKILL_KILL");
    }
}
