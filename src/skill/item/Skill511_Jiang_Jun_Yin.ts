import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SoundManager } from "../../core/sound/SoundManager";
import { PackSkill } from "../PackSkill";

/** Prolongs the time of summoned heroes and toads. */
export class Skill511_Jiang_Jun_Yin extends PackSkill {
    protected override confirmExe(): void {
        this.handleExeEnd();
        EventManager.dispatchEvent(EventName.PACK_JIANG_JUN_LING, this.getParam(0));
        SoundManager.audio.play("SKILL_BUFF");
    }
}
