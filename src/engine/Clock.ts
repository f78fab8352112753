import { Stage } from "./Stage";
import { Time } from "./Time";

const STEP = 1000 / 60;
/** The most steps that a weak phone makes up for at once; time beyond that is dropped. */
const MOST = 12;
/** In steps: how near the next one may come before it is taken. Displays never keep time to the last digit. */
const EARLY = 0.1;

/** Plays the game in steps of a sixtieth of a second, whatever the display shows. */
export class Clock {
    /** The display's time up to which the game was played. */
    private played = Number.NEGATIVE_INFINITY;
    /** From the display's time to the time of day. */
    private day = 0;

    /** For each picture of the display, with its time; tells whether there is something new to draw. */
    advance(now: number): boolean {
        const earliest = now - MOST * STEP;
        if (this.played < earliest) {
            this.played = earliest;
            this.day = Time.now() - now;
        }
        const due = (now - this.played) / STEP;
        // One step for each picture as long as that is about right: so the usual displays never stumble.
        const steps = due <= EARLY ? 0 : Math.max(1, Math.floor(due + EARLY));
        for (let i = 0; i < steps; i++) {
            this.played += STEP;
            // In whole milliseconds, as the game's own counters hold no smaller parts.
            Time.at(Math.round(this.day + this.played), Stage.frame);
        }
        return steps > 0;
    }
}
