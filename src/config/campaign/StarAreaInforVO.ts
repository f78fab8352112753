import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

/** The columns that campaign areas and realm areas share. */
export interface StarAreaInforVORow extends BaseInforVORow {
    /** The area to finish first; 0 = open from the start. */
    open?: number;
    /** Stars that open the three boxes, joined by "&". */
    need_list: string;
    /** reward rows of the three boxes, joined by "&" */
    reward: string;
    name?: string;
}

/** An area whose battles earn stars for three boxes. */
export class StarAreaInforVO extends BaseInforVO {
    readonly openID: number;
    readonly name: string;
    private readonly needs: snum[];
    private readonly rewards: snum[];

    constructor(row: StarAreaInforVORow) {
        super(row);
        this.openID = num(row.open);
        this.name = row.name ?? "";
        this.needs = ArrayUtils.stringToSnumArr(row.need_list);
        this.rewards = ArrayUtils.stringToSnumArr(row.reward);
    }

    getNeed(box: number): number {
        return this.needs[box].v;
    }

    getReward(box: number): RewardVO[] {
        return row("reward", this.rewards[box].v).list;
    }
}
