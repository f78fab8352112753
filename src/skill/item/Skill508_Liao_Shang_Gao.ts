/*
 * Lets the player choose a hero and gives him a buff that does the healing, so this class needs no
 * update of its own.
 */
import { SkillManager } from "../../battle/manager/SkillManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { PackSkill } from "../PackSkill";

/** Heals one hero over time. */
export class Skill508_Liao_Shang_Gao extends PackSkill {
    protected override confirmExe(): void {
        SkillManager.instance.heroChoose.initilize(this.chooseCallback, this);
    }

    chooseCallback(hero: BaseRole): void {
        this.handleExeEnd();
        // Parameter 1 is the time of the buff, and parameter 0 its value.
        hero.buff.add(new BuffData(Buff.OINTMENT, this.getParam(1), [this.getParam(0)]));
        SoundManager.audio.play("SKILL_CURE");
    }
}
