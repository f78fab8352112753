import { GameCore } from "../../core/GameCore";
import { LinearMove, type Movable } from "./LinearMove";

/** A slide that is given its target each time and may step itself. */
export class TweenMove<T extends Movable = Movable> extends LinearMove<T> {
    get target(): T | null {
        return this._target;
    }

    /** Moves by itself once registered; otherwise its owner calls `update`. */
    to(target: T, end: number, seconds: number, callback: (() => void) | null = null, owner: unknown = null, register = false): void {
        this._target = target;
        this.run(end, seconds, callback, owner);
        if (register) GameCore.render.add(this, false);
    }

    override destroy(): void {
        super.destroy();
        GameCore.render.remove(this);
    }
}
