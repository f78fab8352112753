/*
 * Runs one countdown and a flag that together describe a dig. Starting sets both, the countdown
 * lowers only the time, and the flag stays at 1 when time runs out, which is what marks a chest as
 * waiting.
 */
import { DefineData } from "../../config/DefineData";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import type { TimedHolder } from "../Holder";
import { ModelText } from "../ModelText";
import { readIDs } from "../records";
import { tellHome } from "./tellHome";

/** The dig for a chest. */
export class DigProxy implements TimedHolder {
    static get instance(): DigProxy {
        return single(DigProxy);
    }

    readonly pace = "seconds";
    /** Seconds left. */
    readonly time = new snum();
    /** 1 from the start until the chest is opened. */
    readonly status = new snum();

    constructor() {
        once(DigProxy);
    }

    startNew(): void {
        this.time.setv(0);
        this.status.setv(0);
    }

    set loadData(section: string | null | undefined) {
        // Missing values count as 0, which means no dig.
        const [time = 0, status = 0] = readIDs(section);
        this.time.setv(time);
        this.status.setv(status);
    }

    get saveData(): string {
        return `${this.time.v}&${this.status.v}`;
    }

    start(): void {
        this.time.setv(DefineData.DIG_TIME.v);
        this.status.setv(1);
    }

    countOffline(seconds = 1): void {
        // Stops a finished or unstarted dig from being announced again on later ticks.
        if (this.time.v <= 0) return;
        // Clamped for long absences: 5 seconds left and 8 elapsed give 0, not -3, and the end is
        // still announced once.
        this.time.setv(Math.max(0, this.time.v - seconds));
        if (this.time.v > 0) return;
        tellHome(ModelText.TREASURE_DUG);
        EventManager.dispatchEvent(EventName.REFRESH_DIG);
    }

    /** Whether a chest can be opened. */
    get hasDot(): boolean {
        return this.status.v > 0 && this.time.v <= 0;
    }
}
