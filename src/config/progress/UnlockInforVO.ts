import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import type { Feature } from "../ids/Feature";
import { row } from "../row";

export interface UnlockInforVORow extends BaseInforVORow {
    /** Floor of the tower whose clearing opens the feature; 0 = never open and not listed. */
    open?: number;
    /** Reward row whose first entry can be taken once the feature is open. */
    reward?: number;
    /** Guide played when the feature opens: commands joined by ";", the fields of a command by "&". */
    cmd_list?: string;
    name?: string;
    des?: string;
}

/** A feature that opens on the way up the tower of hell. */
export class UnlockInforVO extends BaseInforVO {
    declare readonly id: Feature;
    readonly openID: number;
    readonly cmdArr: string[] | null;
    readonly name: string;
    readonly des: string;
    private readonly rewardID: number;

    constructor(row: UnlockInforVORow) {
        super(row);
        this.openID = num(row.open);
        this.rewardID = num(row.reward);
        this.cmdArr = row.cmd_list ? row.cmd_list.split(";") : null;
        this.name = row.name ?? "";
        this.des = row.des ?? "";
    }

    get rewardVO(): RewardVO {
        return row("reward", this.rewardID).list[0];
    }
}
