import { row } from "../../config/row";
import type { PhoneInforVO } from "../../config/town/PhoneInforVO";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { PhoneVO } from "./PhoneVO";

const DAYS = 7;

/** The gifts for the first seven days with a login. */
export class PhoneSevenVO extends PhoneVO {
    readonly reward_id: snum;
    /** The number of login days, then a flag for each gift taken. */
    list: snum[] = ArrayUtils.numToSnumArr([1, ...Array(DAYS).fill(0)]);

    constructor(row: PhoneInforVO) {
        super(row);
        this.reward_id = new snum(Number.parseInt(row.funcArg, 10));
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.reward_id.v).list;
    }

    get dayNum(): snum {
        return this.list[0];
    }

    /** The app disappears when all gifts are claimed. */
    override get visible(): boolean {
        return this.list.some((gift, day) => day > 0 && gift.v <= 0);
    }

    override get hasDot(): boolean {
        return this.list.some((gift, day) => day > 0 && day <= this.dayNum.v && gift.v <= 0);
    }

    /** Gives the gifts of all days with a login that were not taken yet. */
    claim(): void {
        const due = this.rewardArr.filter((_, i) => {
            const gift = this.list[i + 1];
            const waits = i < this.dayNum.v && gift.v <= 0;
            if (waits) gift.setv(1);
            return waits;
        });
        if (due.length) RewardUtils.addMulti(due, true);
    }

    override startNew(): void {
        this.loadData = [1];
    }

    override set loadData(days: number[]) {
        for (const [i, cell] of this.list.entries()) cell.setv(days[i] ?? 0);
    }

    override get saveData(): number[] {
        return ArrayUtils.snumToNumArr(this.list);
    }

    override dailyRefresh(): void {
        if (this.dayNum.v < DAYS) this.dayNum.add(1);
    }
}
