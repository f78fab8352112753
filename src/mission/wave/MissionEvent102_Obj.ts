/*
 * Throws a few stones at short gaps and then ends itself. The timer creates the stones and puts
 * them in a shared list, each frame moves both on, and destroying the event also destroys the
 * stones still in that list.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { stepAll } from "../../core/stepAll";
import { GapTimer } from "../../core/timer/GapTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { MissionEvent102_Stone } from "./MissionEvent102_Stone";
import { MissionEventObj } from "./MissionEventObj";

/** Stones fall among ours. */
export class MissionEvent102_Obj extends MissionEventObj {
    private readonly timer = new GapTimer();
    private readonly stones: MissionEvent102_Stone[] = [];

    protected override confirmExe(): void {
        this.timer.startNow(0.5, 0.5 * MathUtils.randomIntWithMax(3, 5), this.throwStone, null, this);
    }

    private throwStone(): void {
        const stone = new MissionEvent102_Stone();
        this.layer.front.addChild(stone);
        this.stones.push(stone);
        SoundManager.audio.play("AUDIO_FALL");
    }

    protected override overUpdate(): void {
        this.timer.update();
        stepAll(this.stones);
        // Both tests are needed: stones can still be in the air after the last throw, and the list
        // can be empty while throws are still due.
        if (!this.timer.running && !this.stones.length) this.setKill();
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
        for (const stone of this.stones) stone.destroy();
        this.stones.length = 0;
    }
}
