import { snum } from "../core/snum";
import { ArrayUtils } from "../core/utils/ArrayUtils";

/** A fixed bonus on one attribute: id, value and, for the percent form, a flag. */
export class AttData {
    /** The value's own cell; callers may change it. */
    readonly num: snum;
    private readonly _id: snum;
    private readonly _per: snum;

    constructor(record: string | number[]) {
        const [id, value, per] = typeof record === "string" ? ArrayUtils.stringToNumArr(record) : record;
        this._id = new snum(id);
        this.num = new snum(value);
        this._per = new snum(per || 0);
    }

    get id(): number {
        return this._id.v;
    }

    set id(value: number) {
        this._id.setv(value);
    }

    get per(): number {
        return this._per.v;
    }

    get isPer(): boolean {
        return this.per >= 1;
    }
}
