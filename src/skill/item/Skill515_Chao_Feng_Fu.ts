import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { PackSkill } from "../PackSkill";

/** Spawns the next wave at once. */
export class Skill515_Chao_Feng_Fu extends PackSkill {
    protected override confirmExe(): void {
        this.handleExeEnd();
        EventManager.dispatchEvent(EventName.PACK_SNEER);
    }
}
