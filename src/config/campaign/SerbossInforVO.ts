import type { RewardVO } from "../../model/good/RewardVO";
import { ArgData } from "../ArgData";
import { flag, num } from "../cells";
import { row } from "../row";

export interface SerbossInforVORow {
    /** The last row with 1 is the current boss. */
    open?: number;
    /** reward row of the kill box */
    reward: number;
    /** The boss's stat record, see ArgData. */
    arg: string;
    /** full hit points, shared by the whole server */
    hp: number;
    des?: string;
}

/** A boss that all lords of a server fight together. */
export class SerbossInforVO {
    readonly isOpen: boolean;
    readonly argData: ArgData;
    readonly hp: number;
    readonly des: string;
    private readonly reward: number;

    constructor(row: SerbossInforVORow) {
        this.isOpen = flag(row.open);
        this.argData = new ArgData(row.arg);
        this.hp = num(row.hp);
        this.des = row.des ?? "";
        this.reward = num(row.reward);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.reward).list;
    }
}
