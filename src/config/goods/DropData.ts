import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { RewardVO } from "../../model/good/RewardVO";

/** One of the goods that a drop draws from. */
export class DropData {
    readonly weight: number;
    readonly goodID: number;
    readonly min: number;
    readonly max: number;

    /** weight & good id & least & most amount */
    constructor(text: string) {
        [this.weight, this.goodID, this.min, this.max] = ArrayUtils.stringToNumArr(text);
    }

    get newReward(): RewardVO {
        return new RewardVO(this.goodID, MathUtils.randomIntWithMax(this.min, this.max), false);
    }
}
