import { LinearMove, type Movable } from "./LinearMove";

/** Slides one unit along y; its controller steps it. */
export class RoleTweenY extends LinearMove<Movable> {
    constructor(target: Movable) {
        super("y");
        this._target = target;
    }

    start(end: number, seconds: number, callback: (() => void) | null = null, owner: unknown = null): void {
        this.run(end, seconds, callback, owner);
    }
}
