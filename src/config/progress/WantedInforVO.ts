import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

const TIMED = 4;

export interface WantedInforVORow extends BaseInforVORow {
    /** 4 sends vassals away for a time; the others collect goods, which also drop in a mission (2) or in the hero trial (3). */
    func_type: number;
    /** Kind 4: number of vassals; others: good id, kind 2 also & mission id. */
    func_arg: string;
    /** Weight when the board is drawn; 0 = never. */
    weight: number;
    /** Goods to collect, or minutes for kind 4. */
    total: number;
    /** Reward row. */
    reward: number;
    /** Colour of the text. */
    quality?: number;
    des?: string;
}

/** A task on the wanted board. */
export class WantedInforVO extends BaseInforVO {
    readonly funcType: number;
    readonly weight: number;
    readonly total: number;
    readonly quality: number;
    readonly des: string;
    private readonly args: number[];
    private readonly rewardID: number;

    constructor(row: WantedInforVORow) {
        super(row);
        this.funcType = num(row.func_type);
        this.args = ArrayUtils.stringToNumArr(row.func_arg);
        this.weight = num(row.weight);
        this.total = num(row.total);
        this.rewardID = num(row.reward);
        this.quality = num(row.quality);
        this.des = row.des ?? "";
    }

    getArg(index: number): number {
        return this.args[index];
    }

    get needTime(): boolean {
        return this.funcType === TIMED;
    }

    get needGood(): boolean {
        return !this.needTime;
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
