import { Time } from "../../engine/Time";
import { GameCore } from "../GameCore";
import type { IRender } from "../IRender";
import type { TimerCallback } from "./BaseTimer";

/** Milliseconds between two looks at the clock when no frames come, as on a page that nobody sees. */
const LOOK = 1000;

/** Calls back once, by the player's own time: also while the game is paused, slow or out of sight. */
export class RealTimer implements IRender {
    private end = 0;
    private ring: (() => void) | null = null;
    private looks: ReturnType<typeof setInterval> | undefined;

    start(seconds: number, callback: TimerCallback | null = null, owner: unknown = null): void {
        this.stop();
        this.end = Time.now() + 1000 * seconds;
        this.ring = () => callback?.call(owner);
        GameCore.render.add(this, true);
        this.looks = setInterval(() => this.update(), LOOK);
    }

    update(): void {
        if (!this.ring || Time.now() < this.end) return;
        const { ring } = this;
        this.stop();
        ring();
    }

    stop(): void {
        this.ring = null;
        clearInterval(this.looks);
        GameCore.render.remove(this);
    }

    get running(): boolean {
        return this.ring !== null;
    }

    /** In seconds. */
    get leftTime(): number {
        return this.running ? Math.max(0, 0.001 * (this.end - Time.now())) : 0;
    }
}
