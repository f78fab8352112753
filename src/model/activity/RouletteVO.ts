import { Reward } from "../../config/ids/Reward";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import type { RewardVO } from "../good/RewardVO";

/** A prize of the roulette. */
export class RouletteVO {
    private readonly _id: snum;
    readonly status = new snum();

    constructor(id: number) {
        this._id = new snum(id);
    }

    get id(): number {
        return this._id.v;
    }

    get hasGet(): boolean {
        return this.status.v >= 1;
    }

    /** Degrees at which the arrow stops, anywhere on the prize. */
    get rotation(): number {
        return MathUtils.randomIntWithMax(10, 35) + 45 * this.id;
    }

    get rewardVO(): RewardVO {
        return row("reward", Reward.ROULETTE).list[this.id];
    }
}
