import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** What is left of a unit that bursts. */
export class BoomEffectData {
    /** How many pieces; 0 = one of each id. */
    readonly num: number;
    readonly list: number[];

    constructor(text: string) {
        [this.num, ...this.list] = ArrayUtils.stringToNumArr(text);
    }
}
