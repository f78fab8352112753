/*
 * Base for counting conditions: subclasses report through add, and reaching param wins the star at
 * once.
 */
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { AStarObj, FAILED, MET } from "./AStarObj";

/** A condition that counts up to a number. */
export class Num_Star_Obj extends AStarObj {
    protected _amount = 0;

    add(amount: number): void {
        this._amount += amount;
        if (this._amount >= this.param) this.setStatus(MET, true);
    }

    /**
     * Reverses the parent's rule: a count still short at the victory fails. Conditions already
     * settled keep their status.
     */
    override handleFinish(): void {
        this.setStatus(FAILED, false);
    }

    override get des(): string {
        return this.status ? super.des : this.goal + TxtUtils.setColor(`（${this._amount}）`, Ink.accent);
    }
}
