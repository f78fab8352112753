/*
 * Keeps an attribute id with the lower and upper bound of its bonus, and rolls a value between
 * them on request.
 */
import { ConstData } from "../core/ConstData";
import { snum } from "../core/snum";
import { ArrayUtils } from "../core/utils/ArrayUtils";
import { rollValue } from "./rollValue";

/** A range from which a bonus on one attribute is rolled. */
export class RandAttData {
    private readonly _id: snum;
    private readonly _min: snum;
    private readonly _max: snum;

    constructor(record: string | number[]) {
        // Both forms give the fields in the order id, min, max; anything after the third is
        // ignored.
        const [id, min, max] = typeof record === "string" ? ArrayUtils.stringToNumArr(record) : record;
        this._id = new snum(id);
        this._min = new snum(min);
        this._max = new snum(max);
    }

    get id(): number {
        return this._id.v;
    }

    get min(): number {
        return this._min.v;
    }

    get max(): number {
        return this._max.v;
    }

    get randValue(): number {
        // Every read calls rollValue again, so a caller that needs one lasting value must store
        // it.
        return rollValue(this.min, this.max, ConstData.INT_ATT.includes(this.id));
    }
}
