import { Time } from "../../engine/Time";
import { GameCore } from "../GameCore";
import type { IRender } from "../IRender";
import type { TimerCallback } from "./BaseTimer";

/** Milliseconds between two checks of the clock while no frames run, as in a hidden tab. */
const CHECK_INTERVAL = 1000;

/** Calls back once by real time, also while the game is paused, slow or in a hidden tab. */
export class RealTimer implements IRender {
    private end = 0;
    private expire: (() => void) | null = null;
    private interval: ReturnType<typeof setInterval> | undefined;

    start(seconds: number, callback: TimerCallback | null = null, owner: unknown = null): void {
        this.stop();
        this.end = Time.now() + 1000 * seconds;
        this.expire = () => callback?.call(owner);
        GameCore.render.add(this, true);
        this.interval = setInterval(() => this.update(), CHECK_INTERVAL);
    }

    update(): void {
        if (!this.expire || Time.now() < this.end) return;
        const { expire } = this;
        this.stop();
        expire();
    }

    stop(): void {
        this.expire = null;
        clearInterval(this.interval);
        GameCore.render.remove(this);
    }

    get running(): boolean {
        return this.expire !== null;
    }

    /** In seconds. */
    get leftTime(): number {
        return this.running ? Math.max(0, 0.001 * (this.end - Time.now())) : 0;
    }
}
