import { ArrayUtils } from "../core/utils/ArrayUtils";
import { exact } from "./cells";

/** Which enemy comes out in a wave, and how many of it. */
export class EnemyNumData {
    private readonly list: number[];

    constructor(record: string) {
        this.list = ArrayUtils.stringToNumArr(record).map(exact);
    }

    get id(): number {
        return this.getArg(0);
    }

    get amount(): number {
        return this.getArg(1);
    }

    /** A field past the end reads the last one. */
    getArg(index: number): number {
        return ArrayUtils.loadValue(index, this.list);
    }
}
