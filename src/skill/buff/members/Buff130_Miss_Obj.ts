/*
 * Builds on the inherited dodge gain; stopping sets alpha to a fixed 1, not to a remembered
 * earlier value.
 */
import { Buff131_Miss_Obj } from "./Buff131_Miss_Obj";

/** Raises dodge, and makes the unit translucent. */
export class Buff130_Miss_Obj extends Buff131_Miss_Obj {
    protected override startBuff(): void {
        super.startBuff();
        this._target.view.main.alpha = 0.75;
    }

    protected override stopBuff(): void {
        super.stopBuff();
        this._target.view.main.alpha = 1;
    }
}
