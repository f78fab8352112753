import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SoundManager } from "../../core/sound/SoundManager";
import { PackSkill } from "../PackSkill";

/** Delays the next wave. */
export class Skill516_Mian_Zhan_Pai extends PackSkill {
    protected override confirmExe(): void {
        this.handleExeEnd();
        EventManager.dispatchEvent(EventName.PACK_PAUSE_WAVE, this.getParam(0));
        SoundManager.audio.play("AUDIO_CLOCK");
    }
}
