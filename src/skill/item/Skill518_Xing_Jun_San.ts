/*
 * Ends the execution first, then heals the friends found in an ellipse around the aimed point.
 */
import { SkillUtils } from "../../battle/factory/SkillUtils";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Aim } from "../ASkill";
import { PackSkill } from "../PackSkill";

/** Heals all friendly units in an area. */
export class Skill518_Xing_Jun_San extends PackSkill {
    protected override confirmExe([x, y]: Aim): void {
        this.handleExeEnd();
        const friends = SkillUtils.ellipseFriends(this, { x, y }, this.baseInfo.range);
        // Parameters 50 and 10 heal a unit with 800 maximum health by 50 + 80 = 130.
        for (const friend of friends) friend.setCure(this.getParam(0) + (this.getParam(1) * friend.vo.maxHP.v) / 100);
        if (!friends.length) SoundManager.audio.play("SKILL_CURE");
    }
}
