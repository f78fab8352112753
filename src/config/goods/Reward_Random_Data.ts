import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { RewardVO } from "../../model/good/RewardVO";

/** A good with a range of amounts: what a drop gives for sure. */
export class Reward_Random_Data {
    readonly id: number;
    readonly min: number;
    readonly max: number;

    /** good id & least & most amount */
    constructor(text: string) {
        [this.id, this.min, this.max] = ArrayUtils.stringToNumArr(text);
    }

    get newReward(): RewardVO {
        return new RewardVO(this.id, MathUtils.randomIntWithMax(this.min, this.max), false);
    }
}
