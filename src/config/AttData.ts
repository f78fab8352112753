import { snum } from "../core/snum";
import { ArrayUtils } from "../core/utils/ArrayUtils";
import { exact } from "./cells";

/** A fixed bonus on one attribute: id, value and, for the percent form, a flag. */
export class AttData {
    /** The value's own cell; callers may change it. */
    readonly num: snum;
    readonly per: number;
    private _id: number;

    constructor(record: string | number[]) {
        const [id, value, per] = typeof record === "string" ? ArrayUtils.stringToNumArr(record) : record;
        this._id = exact(id);
        this.num = new snum(value);
        this.per = exact(per || 0);
    }

    get id(): number {
        return this._id;
    }

    set id(value: number) {
        this._id = exact(value);
    }

    get isPer(): boolean {
        return this.per >= 1;
    }
}
