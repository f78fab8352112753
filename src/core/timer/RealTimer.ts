import { Time } from "../../engine/Time";
import { GameCore } from "../GameCore";
import type { IRender } from "../IRender";
import type { TimerCallback } from "./BaseTimer";

/** Milliseconds between two checks of the clock while no frames run, as in a hidden tab. */
const CHECK_INTERVAL = 1000;
/** Seconds that frames may lag behind the clock; if it seems to be more, the device's clock was set back. */
const LAG = 1;

/** Calls back once by real time, also while the game is paused, slow or in a hidden tab. */
export class RealTimer implements IRender {
    private began = 0;
    private seconds = 0;
    private expire: (() => void) | null = null;
    private interval: ReturnType<typeof setInterval> | undefined;

    start(seconds: number, callback: TimerCallback | null = null, owner: unknown = null): void {
        this.stop();
        this.began = Time.now();
        this.seconds = seconds;
        this.expire = () => callback?.call(owner);
        GameCore.render.add(this, true);
        this.interval = setInterval(() => this.update(), CHECK_INTERVAL);
    }

    update(): void {
        if (!this.expire || this.leftTime > 0) return;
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

    /** In seconds; none after the device's clock was set back, as it would take hours. */
    get leftTime(): number {
        const passed = 0.001 * (Time.now() - this.began);
        return this.running && passed > -LAG ? Math.max(0, this.seconds - passed) : 0;
    }
}
