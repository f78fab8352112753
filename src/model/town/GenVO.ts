import { Favour, Npc } from "../../config/ids/Npc";
import { Privilege } from "../../config/ids/Privilege";
import type { GenInforVO } from "../../config/town/GenInforVO";
import { snum } from "../../core/snum";
import type { RewardVO } from "../good/RewardVO";
import { FeelProxy } from "../lord/FeelProxy";
import { VipProxy } from "../pay/VipProxy";

/** An errand of the tavern. */
export class GenVO {
    /** How often it was finished. */
    readonly finishNum = new snum();
    readonly curNum = new snum();
    /** 1 while it is on the board, 2 once it was finished there. */
    readonly active = new snum();

    constructor(readonly baseInfo: GenInforVO) {}

    get isActive(): boolean {
        return this.active.v >= 1;
    }

    /** Reduced by affection and VIP level. */
    get totalNum(): number {
        const percent =
            100 -
            FeelProxy.instance.getUnlockNum(Npc.ERRANDS, Favour.ERRAND_DISCOUNT) -
            VipProxy.instance.getParam(Privilege.ERRAND_DISCOUNT);
        return Math.ceil((this.baseInfo.needNum * percent) / 100);
    }

    get curComplete(): boolean {
        return this.curNum.v >= this.totalNum;
    }

    /** Complete because its total was reduced, and the reward is not granted yet. */
    get isUnpaid(): boolean {
        return this.curNum.v > 0 && this.active.v < 2 && this.curComplete;
    }

    get isMaxFinish(): boolean {
        return this.baseInfo.max > 0 && this.finishNum.v >= this.baseInfo.max;
    }

    /** Adds progress; returns the rewards when that completes it. */
    addProcess(count: number): RewardVO[] | null {
        const sum = this.curNum.v + count;
        const total = this.totalNum;
        this.curNum.setv(Math.min(sum, total));
        if (sum < total) return null;
        this.finishNum.add(1);
        if (this.isActive) this.active.setv(2);
        return this.baseInfo.dropInfo.countReward();
    }
}
