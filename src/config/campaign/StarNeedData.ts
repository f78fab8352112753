import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** One star condition of a mission or realm: its kind and, for most kinds, a parameter. */
export class StarNeedData {
    readonly id: snum;
    readonly param: snum | null;

    constructor(record: string) {
        const [id, param] = ArrayUtils.stringToSnumArr(record);
        this.id = id;
        this.param = param ?? null;
    }
}
