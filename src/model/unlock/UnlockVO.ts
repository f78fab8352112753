import type { UnlockInforVO } from "../../config/progress/UnlockInforVO";
import { snum } from "../../core/snum";
import { HellProxy } from "./HellProxy";

/** A feature that the hell ladder opens, with its one-time reward. */
export class UnlockVO {
    /** 1 once the reward was taken. */
    readonly status = new snum();

    constructor(readonly baseInfo: UnlockInforVO) {}

    get hasGet(): boolean {
        return this.status.v >= 1;
    }

    get isOpen(): boolean {
        return HellProxy.instance.isFinish(this.baseInfo.openID);
    }

    get canGet(): boolean {
        return this.isOpen && !this.hasGet;
    }

    /** Rewards to take first, then what opens next, then what is done. */
    get sortIndex(): number {
        if (!this.isOpen) return this.baseInfo.openID + 1000;
        return this.baseInfo.openID + (this.hasGet ? 10_000 : 100);
    }
}
