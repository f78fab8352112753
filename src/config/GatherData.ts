import { snum } from "../core/snum";

/** How many gather points of one kind a battle lays out. */
export class GatherData {
    private readonly _id: snum;
    private readonly _amount: snum;

    constructor(id: number, amount: number) {
        this._id = new snum(id);
        this._amount = new snum(amount);
    }

    get id(): number {
        return this._id.v;
    }

    get amount(): number {
        return this._amount.v;
    }
}
