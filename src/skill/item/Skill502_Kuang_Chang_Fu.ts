/*
 * Adds parameter 0 to the ore, provided that there is a mine.
 */
import { GatherManager } from "../../battle/gather/GatherManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PackSkill } from "../PackSkill";
import { SkillText } from "../SkillText";

/** Gives ore. */
export class Skill502_Kuang_Chang_Fu extends PackSkill {
    protected override confirmExe(): void {
        // Without a mine the player only sees a message; returning before handleExeEnd leaves the
        // use unfinished.
        if (!GatherManager.instance.has_mine) {
            EffectManager.addPopLang(SkillText.NOTHING_TO_BUILD);
            return;
        }
        this.handleExeEnd();
        GatherManager.instance.mine.add(this.getParam(0));
        SoundManager.audio.play("SKILL_BING_FU");
    }
}
