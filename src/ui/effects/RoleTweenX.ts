import { LinearMove, type Movable } from "./LinearMove";

/** Slides one unit along x; its controller steps it. */
export class RoleTweenX extends LinearMove<Movable> {
    constructor(target: Movable) {
        super("x");
        this._target = target;
    }

    start(end: number, seconds: number, callback: (() => void) | null = null, owner: unknown = null): void {
        this.run(end, seconds, callback, owner);
    }
}
