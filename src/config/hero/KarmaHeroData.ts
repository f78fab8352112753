import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** A hero of a bond, and how many of the hero's tokens it takes. */
export class KarmaHeroData {
    readonly id: number;
    readonly needNum: number;

    constructor(record: string) {
        [this.id, this.needNum] = ArrayUtils.stringToNumArr(record);
    }
}
