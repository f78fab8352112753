/*
 * Rolls the odds separately for each target, so one use may transform all enemies, some or none.
 */
import { SkillUtils } from "../../battle/factory/SkillUtils";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { TalentSkill } from "../TalentSkill";

/** Turns enemies into scarecrows. */
export class Skill302_Huan_Shu extends TalentSkill {
    protected override confirmExe(): void {
        // One buff description serves all of them; parameter 1 and the clip name are the same for
        // each.
        const straw = new BuffData(Buff.TRANSFORMED, this.getParam(1), ["SEQ_SCARECROW_STAND"]);
        for (const enemy of SkillUtils.allTargets(this)) if (MathUtils.checkOdds(this.getParam(0))) enemy.buff.add(straw);
        this.handleExeEnd();
        SoundManager.audio.play("SKILL_BUFF");
    }
}
