/*
 * Runs a timer whose interval comes from parameter 0, and at each turn rolls for every enemy on
 * its own, killing through `strikeDead`.
 */
import { TargetUtils } from "../../battle/target/TargetUtils";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { ALoopSkill } from "../ALoopSkill";
import { strikeDead } from "./strikeDead";

/** At intervals, which shorten with the level, kills each enemy with a chance of 5 %. */
export class Skill625_Tian_Ming extends ALoopSkill {
    override execute(): void {
        this.loopTimer.start(this.getParam(0), this.overLoop, this);
    }

    override refreshLevel(level: number): void {
        super.refreshLevel(level);
        // Restarts the timer with the interval of the new level; the base call has to come first,
        // as `getParam` depends on the level.
        this.execute();
    }

    protected override overLoop(): void {
        // With 40 enemies, two die per round on average, but none or several may.
        for (const unit of TargetUtils.getCamp(this.targetCamp)) if (MathUtils.checkOdds(5)) strikeDead(unit);
        this.showName();
        SoundManager.audio.play("SKILL_BUFF");
    }
}
