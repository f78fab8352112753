import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { row } from "../row";

export interface HonorInforVORow extends BaseInforVORow {
    /** Achievement that must be claimed before; 0 = shown from the start. */
    open?: number;
    /** Kind of progress, 100 to 409; its hundreds are the tab. */
    func_type: number;
    /** Numbers joined by "&": only reports with just these arguments count; blank = every report. */
    func_arg?: string;
    total: number;
    /** Reward row. */
    reward: number;
    name?: string;
    des?: string;
}

/** An achievement. */
export class HonorInforVO extends BaseInforVO {
    readonly openID: number;
    readonly funcType: number;
    /** The tab, 1 to 4. */
    readonly label: number;
    readonly total: number;
    readonly name: string;
    readonly des: string;
    private readonly args: number[] | null;
    private readonly rewardID: number;

    constructor(row: HonorInforVORow) {
        super(row);
        this.openID = num(row.open);
        this.funcType = num(row.func_type);
        this.label = Math.floor(row.func_type / 100);
        this.args = row.func_arg ? ArrayUtils.stringToNumArr(row.func_arg) : null;
        this.total = num(row.total);
        this.rewardID = num(row.reward);
        this.name = row.name ?? "";
        this.des = row.des ?? "";
    }

    get needArg(): boolean {
        return this.args !== null;
    }

    getArg(index: number): number {
        return this.args![index];
    }

    isRightArg(args: readonly number[]): boolean {
        return args.length === this.args?.length && this.args.every((arg, i) => arg === args[i]);
    }

    get rewardArr(): RewardVO[] {
        return row("reward", this.rewardID).list;
    }
}
