import { ParseUtils } from "../../../config/ParseUtils";
import { TimeData } from "../../../core/utils/TimeData";
import type { RewardVO } from "../../../model/good/RewardVO";
import { TimeProxy } from "../../clock/TimeProxy";

const KEPT = 7 * 24 * 3600;

export interface MailRecord {
    id: number;
    title: string;
    content: string;
    append: string;
    create_time: string;
    /** 1 once its rewards are taken. */
    status?: number;
}

export class MailVO {
    readonly rewardArr: RewardVO[];
    readonly stamp: number;

    constructor(readonly info: MailRecord) {
        this.rewardArr = info.append ? ParseUtils.newGroupReward(info.append) : [];
        this.stamp = TimeData.parse(info.create_time);
    }

    get leftSec(): number {
        return KEPT - (TimeProxy.instance.cur.stamp - this.stamp) / 1000;
    }

    get isTimeout(): boolean {
        return this.leftSec <= 0;
    }
}
