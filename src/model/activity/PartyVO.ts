import type { PartyInforVO } from "../../config/pay/PartyInforVO";
import { snum } from "../../core/snum";
import { RewardUtils } from "../good/RewardUtils";

/** A party pack: every day it is bought opens one more of its presents. */
export class PartyVO {
    /** Days on which it was bought. */
    readonly curDay = new snum();
    readonly buyStatus = new snum();
    /** The presents taken, one bit for each day. */
    readonly getStatus = new snum();

    constructor(readonly baseInfo: PartyInforVO) {}

    /** Bought today. */
    get hasBuy(): boolean {
        return this.buyStatus.v >= 1;
    }

    /** Days count from 1. */
    setDayGet(day: number): void {
        this.getStatus.setv(this.getStatus.v | (1 << (day - 1)));
    }

    /** Gives the present of a day, once. */
    claim(day: number): boolean {
        if (this.isDayGet(day) || !this.canDayGet(day)) return false;
        this.setDayGet(day);
        RewardUtils.addMulti(this.baseInfo.getReward(day - 1)!, true);
        return true;
    }

    isDayGet(day: number): boolean {
        return (this.getStatus.v & (1 << (day - 1))) !== 0;
    }

    canDayGet(day: number): boolean {
        return this.curDay.v >= day;
    }
}
