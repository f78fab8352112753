import type { Container, Filter } from "pixi.js";
import { setFx } from "../../../engine/fx";

/** Turns a target white for a moment when it is hit. */
export class HurtEffect {
    enabled = true;
    private step: number;
    private standing: Filter | null = null;

    /** The flash lasts so many updates. */
    constructor(
        private readonly total: number,
        private target: Container | null,
    ) {
        this.step = total;
    }

    get isComplete(): boolean {
        return this.step >= this.total;
    }

    /** The tint of summoned or converted units. */
    get defaultFilter(): Filter | null {
        return this.standing;
    }
    set defaultFilter(filter: Filter | null) {
        this.standing = filter;
        if (this.target) this.target.filters = filter ? [filter] : [];
    }

    start(): void {
        if (!this.enabled || !this.target) return;
        this.step = 0;
        setFx(this.target, 1);
    }

    update(): void {
        if (!this.enabled || this.isComplete) return;
        this.step++;
        if (this.isComplete && this.target) setFx(this.target, 0);
    }

    destroy(): void {
        this.target = this.standing = null;
    }
}
