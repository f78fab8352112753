/*
 * Lets the player choose a hero and releases one of his skills through releaseFree.
 */
import { SkillManager } from "../../battle/manager/SkillManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { ActiveSkill } from "../ActiveSkill";
import { PackSkill } from "../PackSkill";

/** Releases one hero's skill without mana. */
export class Skill514_Ke_Lu_Fu extends PackSkill {
    protected override confirmExe(): void {
        SkillManager.instance.heroChoose.initilize(this.chooseCallback, this);
    }

    chooseCallback(hero: BaseRole): void {
        this.handleExeEnd();
        // Takes the first skill whose during is 0; the instanceof check below also covers finding
        // none.
        const skill = hero.skill.list.find(({ during }) => during === 0);
        if (skill instanceof ActiveSkill) skill.releaseFree();
    }
}
