/*
 * Completes the use at once, without a condition, and changes the mana of its own camp by
 * parameter 0.
 */
import { ManaManager } from "../../battle/manager/ManaManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { PackSkill } from "../PackSkill";

/** Gives mana. */
export class Skill507_Du_Kang_Jiu extends PackSkill {
    protected override confirmExe(): void {
        this.handleExeEnd();
        ManaManager.instance.change(this.camp, this.getParam(0));
        SoundManager.audio.play("SKILL_DRINK");
    }
}
