/*
 * Asks for a hero and hangs a cloud over him; the base class's list keeps the cloud running.
 */
import { SkillManager } from "../../battle/manager/SkillManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { LastingSkill } from "./LastingSkill";
import { Skill513_Cloud_Obj } from "./parts/Skill513_Cloud_Obj";

/** Puts a thunder cloud above a hero, which attacks enemies around. */
export class Skill513_Lei_Dun_Shu extends LastingSkill<Skill513_Cloud_Obj> {
    protected override confirmExe(): void {
        SkillManager.instance.heroChoose.initilize(this.chooseCallback, this);
    }

    chooseCallback(hero: BaseRole): void {
        // Reached only after a hero is chosen, so the choice by itself uses nothing up.
        this.handleExeEnd();
        this.list.push(new Skill513_Cloud_Obj(this, hero));
    }
}
