import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

export interface TaskInforVORow extends RewardedInforVORow {
    /** The chain starts at 1. */
    id: number;
    /** 0 = end of the chain. */
    next_id?: number;
    /**
     * 1 floor of the tower cleared, 2 lord talent learned, 6 daily chest taken, 11 hero trained, 12 quiz dungeon entered, 16 escort sent,
     * 20 mission complete; others when that action reports it.
     */
    func_type: number;
    /** Kind 1: floor of the tower; kind 20: mission id. */
    func_arg?: number;
    /** Reward row; the task bar shows its first entry. */
    reward: number;
    des?: string;
    /** Where the home screen's arrow points: name of the part & x & y & rotation. */
    guide: string;
    /** Shown above the task bar until the task is complete. */
    tip?: string;
}

/** A step of the main chain of tasks. */
export class TaskInforVO extends RewardedInforVO {
    readonly nextID: number;
    readonly funcType: number;
    readonly funcArg: number;
    readonly des: string;
    readonly guide: string[];
    readonly tip: string;

    constructor(row: TaskInforVORow) {
        super(row);
        this.nextID = num(row.next_id);
        this.funcType = num(row.func_type);
        this.funcArg = num(row.func_arg);
        this.des = row.des ?? "";
        this.guide = row.guide.split("&");
        this.tip = row.tip ?? "";
    }
}
