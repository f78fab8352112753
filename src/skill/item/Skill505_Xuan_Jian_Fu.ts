/*
 * Asks for a hero first, and creates the sword in the callback; the base class then updates and
 * destroys it through the list.
 */
import { SkillManager } from "../../battle/manager/SkillManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { SoundManager } from "../../core/sound/SoundManager";
import { LastingSkill } from "./LastingSkill";
import { Skill505_Sword_Obj } from "./parts/Skill505_Sword_Obj";

/** Puts a sword above a hero, which attacks enemies around. */
export class Skill505_Xuan_Jian_Fu extends LastingSkill<Skill505_Sword_Obj> {
    protected override confirmExe(): void {
        SkillManager.instance.heroChoose.initilize(this.chooseCallback, this);
    }

    chooseCallback(hero: BaseRole): void {
        // The use is completed only here, so opening the choice alone does not count as one.
        this.handleExeEnd();
        this.list.push(new Skill505_Sword_Obj(this, hero, this.hit));
        SoundManager.audio.play("SKILL_BUFF_GOLD");
    }
}
