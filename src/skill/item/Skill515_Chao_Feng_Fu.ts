/*
 * Asks by event for the next wave, and leaves the spawning to the listener.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PackSkill } from "../PackSkill";
import { SkillText } from "../SkillText";

/** Spawns the next wave at once. */
export class Skill515_Chao_Feng_Fu extends PackSkill {
    protected override confirmExe(): void {
        // The use is completed only if the event was answered; otherwise a message appears.
        if (EventManager.dispatchEvent(EventName.PACK_SNEER)) this.handleExeEnd();
        else EffectManager.addPopLang(SkillText.NO_MORE_WAVES);
    }
}
