import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

export interface HonorInforVORow extends RewardedInforVORow {
    /** Achievement that must be claimed before; 0 = shown from the start. */
    open?: number;
    /** Kind of progress, 100 to 409; its hundreds are the tab. */
    func_type: number;
    /** Numbers joined by "&": only reports with just these arguments count; blank = every report. */
    func_arg?: string;
    total: number;
    name?: string;
    des?: string;
}

/** An achievement. */
export class HonorInforVO extends RewardedInforVO {
    readonly openID: number;
    readonly funcType: number;
    /** The tab, 1 to 4. */
    readonly label: number;
    readonly total: number;
    readonly name: string;
    readonly des: string;
    private readonly args: number[] | null;

    constructor(row: HonorInforVORow) {
        super(row);
        this.openID = num(row.open);
        this.funcType = num(row.func_type);
        this.label = Math.floor(row.func_type / 100);
        this.args = row.func_arg ? ArrayUtils.stringToNumArr(row.func_arg) : null;
        this.total = num(row.total);
        this.name = row.name ?? "";
        this.des = row.des ?? "";
    }

    get needArg(): boolean {
        return this.args !== null;
    }

    getArg(index: number): number {
        return this.args![index];
    }

    /** What it is about: a number of stars, an NPC, a mission or an area. */
    get subject(): number {
        return this.getArg(0);
    }

    isRightArg(args: readonly number[]): boolean {
        return args.length === this.args?.length && this.args.every((arg, i) => arg === args[i]);
    }
}
