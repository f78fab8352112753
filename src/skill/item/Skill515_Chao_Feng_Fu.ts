import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { PackSkill } from "../PackSkill";

/** The next wave comes at once. */
export class Skill515_Chao_Feng_Fu extends PackSkill {
    protected override confirmExe(): void {
        this.handleExeEnd();
        EventManager.dispatchEvent(EventName.PACK_SNEER);
    }
}
