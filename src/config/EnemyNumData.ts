import type { snum } from "../core/snum";
import { ArrayUtils } from "../core/utils/ArrayUtils";

/** Which enemy comes out in a wave, and how many of it. */
export class EnemyNumData {
    private readonly list: snum[];

    constructor(record: string) {
        this.list = ArrayUtils.stringToSnumArr(record);
    }

    get id(): number {
        return this.getArg(0);
    }

    get amount(): number {
        return this.getArg(1);
    }

    /** A field past the end reads the last one. */
    getArg(index: number): number {
        return ArrayUtils.loadValue(index, this.list).v;
    }
}
