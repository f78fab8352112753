/*
 * Splits a text into four cells, in the order id, percent flag, lower bound and upper bound, then
 * either rolls a value from the bounds or prints them as a range. No roll is kept, so each read of
 * `randValue` rolls anew.
 */
import { ConstData } from "../core/ConstData";
import type { snum } from "../core/snum";
import { ArrayUtils } from "../core/utils/ArrayUtils";
import { AttUtils } from "../model/hero/AttUtils";
import { Lang } from "./Lang";
import { rollValue } from "./rollValue";

/** A range from which a grail's bonus is rolled; the percent flag stands second in its text. */
export class GrailAttInfo {
    private readonly _id: snum;
    private readonly _per: snum;
    private readonly _min: snum;
    private readonly _max: snum;

    constructor(record: string) {
        [this._id, this._per, this._min, this._max] = ArrayUtils.stringToSnumArr(record);
    }

    get id(): number {
        return this._id.v;
    }

    get per(): number {
        return this._per.v;
    }

    get isPer(): boolean {
        return this.per >= 1;
    }

    get maxNum(): number {
        return this._max.v;
    }

    get randValue(): number {
        // The last argument is true only for a fixed bonus on an attribute in `INT_ATT`; a percent
        // bonus passes false even for those.
        return rollValue(this._min.v, this.maxNum, !this.isPer && ConstData.INT_ATT.includes(this.id));
    }

    /** The attribute with its whole range. */
    get str(): string {
        const [min, max] = [this._min, this._max].map(bound => AttUtils.format(this.id, bound.v, "", this.isPer, false));
        return `${Lang.ATT_NAME[this.id]}：${min}~${max}`;
    }
}
