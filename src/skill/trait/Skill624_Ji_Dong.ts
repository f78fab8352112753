/*
 * Gives the units of the target camp one shared slowing buff at each interval.
 */
import { TargetUtils } from "../../battle/target/TargetUtils";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { ALoopSkill } from "../ALoopSkill";
import { BuffData } from "../buff/BuffData";

/** Slows all enemies at intervals. */
export class Skill624_Ji_Dong extends ALoopSkill {
    protected override overLoop(): void {
        // The slow itself is fixed at 75; the level changes just the buff's second value.
        const buff = new BuffData(Buff.SLOWED, this.getParam(0), [75]);
        for (const unit of TargetUtils.getCamp(this.targetCamp)) unit.buff.add(buff);
        this.showName();
        SoundManager.audio.play("SKILL_BUFF");
    }
}
