import { Stage } from "./Stage";
import { Time } from "./Time";

const STEP = 1000 / 60;
/** Steps that a slow device makes up for in one frame; more are dropped. */
const MOST = 12;
/** Tolerance, as a share of a step: the times of animation frames are not exact. */
const EARLY = 0.1;
/** Milliseconds by which the time of day must jump to count as a change of the device's clock. */
const JUMP = 1000;

/** A fixed timestep: runs the game in steps of a sixtieth of a second, whatever the display's refresh rate. */
export class Clock {
    /** Timestamp of the animation frames up to which the game has run. */
    private played = Number.NEGATIVE_INFINITY;
    /** Difference between the time of day and the timestamps of animation frames. */
    private day = 0;

    /** Called for each animation frame with its timestamp. Returns whether the game ran, so that there is something new to draw. */
    advance(now: number): boolean {
        const earliest = now - MOST * STEP;
        const day = Time.now() - now;
        if (this.played < earliest || Math.abs(day - this.day) > JUMP) this.day = day;
        this.played = Math.max(this.played, earliest);
        const due = (now - this.played) / STEP;
        // At about 60 Hz exactly one step for each frame, so that small deviations do not cause stutter.
        const steps = due <= EARLY ? 0 : Math.max(1, Math.floor(due + EARLY));
        for (let i = 0; i < steps; i++) {
            this.played += STEP;
            // rounded, as the game stores times in whole milliseconds
            Time.at(Math.round(this.day + this.played), Stage.frame);
        }
        return steps > 0;
    }
}
