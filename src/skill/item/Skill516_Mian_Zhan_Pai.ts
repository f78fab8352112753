/*
 * The use is only spent when PACK_PAUSE_WAVE, sent with parameter 0, returns a truthy result.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PackSkill } from "../PackSkill";
import { SkillText } from "../SkillText";

/** Delays the next wave. */
export class Skill516_Mian_Zhan_Pai extends PackSkill {
    protected override confirmExe(): void {
        // After a falsy result the method leaves before handleExeEnd, so only the message appears.
        if (!EventManager.dispatchEvent(EventName.PACK_PAUSE_WAVE, this.getParam(0))) {
            EffectManager.addPopLang(SkillText.NO_MORE_WAVES);
            return;
        }
        this.handleExeEnd();
        SoundManager.audio.play("AUDIO_CLOCK");
    }
}
