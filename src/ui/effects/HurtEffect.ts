import type { Container, Filter } from "pixi.js";
import { setFx } from "../../engine/fx";

/** Least pause between two flashes, in multiples of a flash's duration. */
const REST = 4;

/** Turns a target white for a moment when it is hit. */
export class HurtEffect {
    enabled = true;
    private step: number;
    private standing: Filter | null = null;
    private _grey = 0;

    /** How many updates the flash lasts. */
    constructor(
        private readonly total: number,
        private target: Container | null,
    ) {
        this.step = (1 + REST) * total;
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

    /** A unit turned to stone stays grey between the flashes. */
    get grey(): number {
        return this._grey;
    }
    set grey(grey: number) {
        this._grey = grey;
        if (this.target) setFx(this.target, this.isComplete ? 0 : 1, grey);
    }

    start(): void {
        if (!this.enabled || !this.target || this.step < (1 + REST) * this.total) return;
        this.step = 0;
        setFx(this.target, 1, this._grey);
    }

    update(): void {
        if (!this.enabled) return;
        this.step++;
        if (this.target && this.step === this.total) setFx(this.target, 0, this._grey);
    }

    destroy(): void {
        this.target = this.standing = null;
    }
}
