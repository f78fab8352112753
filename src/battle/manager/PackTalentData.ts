/*
 * Binds a lord's talent to its skill, at the talent's level and without an owning unit.
 */
import type { TalentVO } from "../../model/lord/TalentVO";
import { SkillFactory } from "../../skill/SkillFactory";
import type { TalentSkill } from "../../skill/TalentSkill";

/** A talent of the lord that he has at hand. */
export class PackTalentData {
    readonly skill: TalentSkill;

    constructor(
        readonly vo: TalentVO,
        camp: number,
    ) {
        // Only talents that have a skillInfo may be passed in.
        this.skill = SkillFactory.newTalentSkill(vo.skillInfo!);
        this.skill.initilize(vo.level.v, camp, null);
        this.skill.initTalent(vo);
    }

    get canRelease(): boolean {
        // Needs both something left in `cur` and a finished cooldown.
        return this.skill.cur.v > 0 && !this.skill.isCooldown;
    }
}
