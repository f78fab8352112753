import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

export interface SegmentInforVORow extends RewardedInforVORow {
    /** 1, 2, 3 ..., rising with the score. */
    id: number;
    name?: string;
    /** Score at which it begins; rising from 0. */
    need?: number;
    /** Reward row, to be taken once a day. */
    reward: number;
}

/** A segment of a score ladder. */
export class SegmentInforVO extends RewardedInforVO {
    readonly name: string;
    readonly needNum: number;

    constructor(row: SegmentInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.needNum = num(row.need);
    }

    /** Index of the quality colour of its name. */
    get colorIndex(): number {
        return Math.max(0, this.id - 2);
    }
}
