import type { BaseRole } from "./BaseRole";

/** Lets a boss do something once when its health has fallen so far. */
export class HPTrigger {
    /** It has acted. */
    kill = false;

    /** The threshold is a share of the whole health, from 0 to 1. */
    constructor(
        private readonly role: BaseRole,
        private readonly threshold: number,
        private readonly action: () => void,
        private readonly owner: unknown = null,
    ) {}

    update(): void {
        if (this.kill || this.role.vo.hpPer > this.threshold) return;
        this.kill = true;
        this.action.call(this.owner);
    }

    clone(threshold: number): HPTrigger {
        return new HPTrigger(this.role, threshold, this.action, this.owner);
    }

    destroy(): void {}
}
