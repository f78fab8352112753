/*
 * Sends parameter 0 as seconds to whoever has summoned something, without knowing the summoners.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PackSkill } from "../PackSkill";
import { SkillText } from "../SkillText";

/** Prolongs the time of summoned heroes and toads. */
export class Skill511_Jiang_Jun_Yin extends PackSkill {
    protected override confirmExe(): void {
        // The result tells whether anybody listened, which is why summoners stop listening once
        // they have nothing left to prolong.
        if (!EventManager.dispatchEvent(EventName.PACK_JIANG_JUN_LING, this.getParam(0))) {
            EffectManager.addPopLang(SkillText.NOBODY_TO_KEEP);
            return;
        }
        this.handleExeEnd();
        SoundManager.audio.play("SKILL_BUFF");
    }
}
