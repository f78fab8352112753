import type { RankReward } from "../../../config/ids/Board";
import type { RankRewardInforVO } from "../../../config/union/RankRewardInforVO";
import { once, single } from "../../../engine/single";
import { TimeProxy } from "../../clock/TimeProxy";

/** The hour from which on the daily rewards can be claimed. */
const REWARD_HOUR = 12;

/** What the ranks of the leaderboards receive. */
export class RankProxy {
    static get instance(): RankProxy {
        return single(RankProxy);
    }

    configs: RankRewardInforVO[] = [];

    constructor() {
        once(RankProxy);
    }

    get isRewardTime(): boolean {
        return TimeProxy.instance.cur.hour >= REWARD_HOUR;
    }

    getList(type: RankReward): RankRewardInforVO[] {
        return this.configs.filter(row => row.type === type);
    }

    searchInfo(type: RankReward, place: number): RankRewardInforVO | null {
        return this.getList(type).find(row => row.min <= place && place <= row.max) ?? null;
    }
}
