/*
 * Deals parameter 0 as direct damage on each process step.
 */
import { BuffObj } from "../BuffObj";

/** Poison: damage at intervals. */
export class Debuff214_Posion_Obj extends BuffObj {
    protected override onProcess(): void {
        this._target.setDirectHurt(this.getParam(0));
    }
}
