import { snum } from "../core/snum";
import type { Good } from "./ids/Good";

/** An amount of one thing. */
export class AmountData {
    private readonly _id: snum;
    private readonly _amount: snum;

    constructor(id: Good, amount: number) {
        this._id = new snum(id);
        this._amount = new snum(amount);
    }

    get id(): number {
        return this._id.v;
    }

    get amount(): number {
        return this._amount.v;
    }

    set amount(value: number) {
        this._amount.setv(value);
    }
}
