import { DefineData } from "../../config/DefineData";
import { Good } from "../../config/ids/Good";
import { row } from "../../config/row";
import type { PhoneInforVO } from "../../config/town/PhoneInforVO";
import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { GoodProxy } from "../good/GoodProxy";
import { GoodUtils } from "../good/GoodUtils";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { readIDs } from "../records";
import { PhoneVO } from "./PhoneVO";

const DAYS = 31;
/** Numbers of signed days that earn a reward; 0 stands for the whole month. */
const STEPS = [3, 7, 14, 21, 0];

/** The sign-in of each day of the month. */
export class PhoneSignVO extends PhoneVO {
    /** A flag for each day of the month, then how many rewards for many days were taken. */
    list: snum[] = ArrayUtils.numToSnumArr(Array(DAYS + 1).fill(0));
    /** Reward ids by month. */
    private readonly daily: number[];
    private readonly amass: number[];

    constructor(row: PhoneInforVO) {
        super(row);
        [this.daily, this.amass = []] = row.funcArg.split(";").map(months => readIDs(months));
    }

    get amassMark(): snum {
        return this.list[DAYS];
    }

    get signNum(): number {
        return this.list.filter((day, i) => i < DAYS && day.v > 0).length;
    }

    /** The days of the month. */
    get maxNum(): number {
        const { year, month } = TimeProxy.instance.record;
        return new Date(year, month, 0).getDate();
    }

    get dailyReward(): RewardVO[] {
        return this.getReward(this.daily);
    }

    get amassReward(): RewardVO[] {
        return this.getReward(this.amass);
    }

    /** Signs in for a day and grants its reward; null if it is signed already or not today. */
    sign(day: number): RewardVO | null {
        const cell = this.list[day - 1];
        if (cell.v > 0 || day !== TimeProxy.instance.record.day) return null;
        cell.setv(1);
        const reward = this.dailyReward[day - 1];
        GoodProxy.instance.addItem(reward.id, reward.amount, true);
        return reward;
    }

    countResign(missed: readonly snum[]): number {
        return missed.length * DefineData.RESIGN_COST.v;
    }

    /** Signs missed days, for a price each; false when the player cannot pay, or the month has ended meanwhile. */
    resign(missed: readonly snum[]): boolean {
        if (missed.some(cell => this.list.indexOf(cell) >= TimeProxy.instance.record.day - 1)) return false;
        if (!GoodUtils.checkUse(Good.INGOT, this.countResign(missed))) return false;
        const rewards: RewardVO[] = [];
        for (const cell of missed) {
            cell.setv(1);
            const { id, amount } = this.dailyReward[this.list.indexOf(cell)];
            RewardUtils.concatReward(id, amount, rewards);
        }
        RewardUtils.addMulti(rewards, true);
        return true;
    }

    /** Grants the rewards for the number of signed days in this month. */
    claimAmassed(): boolean {
        if (!this.hasAmassReward) return false;
        const due = this.amassReward.filter((_, step) => {
            const waits = step >= this.amassMark.v && this.canAmassGet(step);
            if (waits) this.amassMark.add(1);
            return waits;
        });
        RewardUtils.addMulti(due, true);
        return true;
    }

    canAmassGet(step: number): boolean {
        return this.signNum >= (STEPS[step] || this.maxNum);
    }

    get hasAmassReward(): boolean {
        return STEPS.some((_, step) => step >= this.amassMark.v && this.canAmassGet(step));
    }

    override get hasDot(): boolean {
        return this.list[TimeProxy.instance.record.day - 1].v <= 0 || this.hasAmassReward;
    }

    override startNew(): void {
        for (const cell of this.list) cell.setv(0);
    }

    monthRefresh(): void {
        this.startNew();
    }

    override set loadData(days: number[]) {
        for (const [i, cell] of this.list.entries()) cell.setv(days[i] ?? 0);
    }

    override get saveData(): number[] {
        return ArrayUtils.snumToNumArr(this.list);
    }

    private getReward(months: readonly number[]): RewardVO[] {
        return row("reward", months[TimeProxy.instance.record.month - 1]).list;
    }
}
