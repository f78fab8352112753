/*
 * Adds parameter 0 to the wood, provided that there is a place to gather it.
 */
import { GatherManager } from "../../battle/gather/GatherManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PackSkill } from "../PackSkill";
import { SkillText } from "../SkillText";

/** Gives wood. */
export class Skill503_Yuan_Mu_Zhong extends PackSkill {
    protected override confirmExe(): void {
        // This must come before handleExeEnd, so that a refused use ends with the message alone.
        if (!GatherManager.instance.has_wood) {
            EffectManager.addPopLang(SkillText.NOTHING_TO_BUILD);
            return;
        }
        this.handleExeEnd();
        GatherManager.instance.wood.add(this.getParam(0));
        SoundManager.audio.play("SKILL_BING_FU");
    }
}
