/*
 * Pairs an id that is fixed at construction with an amount that may change, passing both through
 * `exact` when they are set.
 */
import { exact } from "./cells";
import type { Good } from "./ids/Good";

/** An amount of one thing. */
export class AmountData {
    readonly id: number;
    private _amount: number;

    constructor(id: Good, amount: number) {
        this.id = exact(id);
        this._amount = exact(amount);
    }

    get amount(): number {
        return this._amount;
    }

    set amount(value: number) {
        this._amount = exact(value);
    }
}
