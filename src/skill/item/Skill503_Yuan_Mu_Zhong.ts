import { GatherManager } from "../../battle/gather/GatherManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { PackSkill } from "../PackSkill";

/** Gives wood. */
export class Skill503_Yuan_Mu_Zhong extends PackSkill {
    protected override confirmExe(): void {
        this.handleExeEnd();
        GatherManager.instance.wood.add(this.getParam(0));
        SoundManager.audio.play("SKILL_BING_FU");
    }
}
