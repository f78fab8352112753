import { GatherManager } from "../../battle/gather/GatherManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { PackSkill } from "../PackSkill";

/** Gives ore. */
export class Skill502_Kuang_Chang_Fu extends PackSkill {
    protected override confirmExe(): void {
        this.handleExeEnd();
        GatherManager.instance.mine.add(this.getParam(0));
        SoundManager.audio.play("SKILL_BING_FU");
    }
}
