/*
 * Running the skill starts a loop that calls the inherited release, with the first parameter as
 * interval. The loop advances only through update, and destroy ends it.
 */
import { LoopTimer } from "../../core/timer/LoopTimer";
import { GrailActiveSkill } from "../GrailActiveSkill";

/** Released at a fixed interval instead of at random. */
export class Skill423_Yan_Huo extends GrailActiveSkill {
    private readonly loop = new LoopTimer();

    override execute(): void {
        this.loop.start(this.getParam(0), this.release, this);
    }

    override update(): void {
        this.loop.update();
    }

    override destroy(): void {
        super.destroy();
        this.loop.destroy();
    }
}
