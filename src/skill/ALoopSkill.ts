/*
 * Runs a timer of its own from the first execution and calls the subclass whenever a cooldown has
 * passed.
 */
import { LoopTimer } from "../core/timer/LoopTimer";
import { ASkill } from "./ASkill";

/** Acts automatically after every cooldown. */
export abstract class ALoopSkill extends ASkill {
    protected readonly loopTimer = new LoopTimer();

    override execute(): void {
        this.loopTimer.start(this.baseInfo.cd, this.overLoop, this);
    }

    override update(): void {
        // Replaces the inherited update, so only the loop timer advances here.
        this.loopTimer.update();
    }

    protected abstract overLoop(): void;

    override destroy(): void {
        super.destroy();
        this.loopTimer.destroy();
    }
}
