/*
 * Counts attacks and, at the third, moves the cooldown timers of the owner's skills by parameter
 * 0.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { ASkill } from "../ASkill";

/** Every third attack shortens the cooldown of its skills. */
export class Skill629_Wu_Fa_Shuang_Xiu extends ASkill {
    private runs = 0;

    protected override confirmExe(): void {
        if (++this.runs < 3) return;
        this.runs = 0;
        // Skills still in effect or not cooling down are passed over; without an owner the list is
        // empty.
        for (const skill of this.owner?.skill.list ?? [])
            if (skill.during <= 0 && skill.isCooldown) skill.cdTimer.changeCur(this.getParam(0));
        this.showName();
        SoundManager.audio.play("SKILL_BUFF_GOLD");
    }
}
