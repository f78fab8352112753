/*
 * Gives the units of the target camp a stun at each interval, then shows the name and plays a
 * sound once.
 */
import { ConstRole } from "../../battle/ConstRole";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { ALoopSkill } from "../ALoopSkill";
import { BuffData } from "../buff/BuffData";

/** Petrifies all enemies at intervals. */
export class Skill623_Tian_Fa extends ALoopSkill {
    protected override overLoop(): void {
        // `RIGOR_STONE` marks this stun as petrifaction. One buff object is shared by all units of
        // the round.
        const buff = new BuffData(Buff.STUNNED, this.getParam(0), [ConstRole.RIGOR_STONE]);
        for (const unit of TargetUtils.getCamp(this.targetCamp)) unit.buff.add(buff);
        this.showName();
        SoundManager.audio.play("SKILL_BUFF");
    }
}
