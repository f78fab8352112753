import { TargetUtils } from "../../battle/target/TargetUtils";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { PackSkill } from "../PackSkill";

/** Removes all harmful buffs from its camp, and makes it immune to them for a while. */
export class Skill512_Jin_Chan extends PackSkill {
    protected override confirmExe(): void {
        this.handleExeEnd();
        const immune = new BuffData(Buff.HARM_IMMUNE, this.getParam(0));
        for (const { buff } of TargetUtils.getCamp(this.camp)) {
            buff.removeAll(true);
            buff.add(immune);
        }
        SoundManager.audio.play("SKILL_BUFF");
    }
}
