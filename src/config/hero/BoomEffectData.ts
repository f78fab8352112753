import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** The debris of a unit that explodes on death. */
export class BoomEffectData {
    /** How many pieces; 0 = one of each id. */
    readonly num: number;
    readonly list: number[];

    constructor(text: string) {
        [this.num, ...this.list] = ArrayUtils.stringToNumArr(text);
    }
}
