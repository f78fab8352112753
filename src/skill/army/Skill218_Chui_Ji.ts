/*
 * Works out the damage once and gives all collected units the same hit. The sound plays once, even
 * if nobody was collected.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { OddSkill } from "../OddSkill";

/** Hits all enemies around its target. */
export class Skill218_Chui_Ji extends OddSkill {
    protected override confirmExe(): void {
        const { hit } = this;
        hit.value.setv(this.getHurtValue());
        for (const unit of this.collectTarget()) unit.setHurt(hit);
        SoundManager.audio.play("SKILL_BOOM2");
    }
}
