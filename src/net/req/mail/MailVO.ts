/*
 * Joins a mail record with its parsed rewards and works out how long the mail is still kept.
 * `MailProxy` hides the mails that have timed out.
 */
import { ParseUtils } from "../../../config/ParseUtils";
import { TimeData } from "../../../core/utils/TimeData";
import type { RewardVO } from "../../../model/good/RewardVO";
import type { MailRecord } from "../../api/goods";
import { TimeProxy } from "../../clock/TimeProxy";

const KEPT = 7 * 24 * 3600;

export class MailVO {
    readonly rewardArr: RewardVO[];
    readonly stamp: number;

    constructor(readonly info: MailRecord) {
        this.rewardArr = info.append ? ParseUtils.newGroupReward(info.append) : [];
        this.stamp = TimeData.parse(info.create_time);
    }

    get leftSec(): number {
        // The stamps are in milliseconds, `KEPT` in seconds: after one day, 604800 - 86400 =
        // 518400 are left.
        return KEPT - (TimeProxy.instance.cur.stamp - this.stamp) / 1000;
    }

    get isTimeout(): boolean {
        return this.leftSec <= 0;
    }
}
