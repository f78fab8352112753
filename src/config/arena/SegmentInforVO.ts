import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

export interface SegmentInforVORow extends BaseInforVORow {
    /** 1, 2, 3 ..., rising with the score. */
    id: number;
    name?: string;
    /** Score at which it begins; rising from 0. */
    need?: number;
    /** Reward row, to be taken once a day. */
    reward: number;
}

/** A segment of a score ladder. */
export class SegmentInforVO extends BaseInforVO {
    readonly name: string;
    readonly needNum: number;
    private readonly rewardID: number;

    constructor(row: SegmentInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.needNum = num(row.need);
        this.rewardID = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }

    /** Index of the quality colour of its name. */
    get colorIndex(): number {
        return Math.max(0, this.id - 2);
    }
}
