import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface TroubleInforVORow extends BaseInforVORow {
    /** 1 raiders, to be fought or swept; 2 a demand for goods. */
    func_type: number;
    /** Kind 2: good id & amount. */
    arg_list?: string;
    /** Shown behind the name of the town. */
    des?: string;
}

/** A kind of trouble that befalls a town. */
export class TroubleInforVO extends BaseInforVO {
    readonly funcType: number;
    readonly des: string;
    private readonly args: number[];

    constructor(row: TroubleInforVORow) {
        super(row);
        this.funcType = num(row.func_type);
        this.args = row.arg_list ? ArrayUtils.stringToNumArr(row.arg_list) : [];
        this.des = row.des ?? "";
    }

    getArg(index: number): number {
        return this.args[index];
    }

    /** What the people ask for. */
    get goodID(): number {
        return this.getArg(0);
    }

    get amount(): number {
        return this.getArg(1);
    }
}
