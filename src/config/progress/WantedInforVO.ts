import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { num } from "../cells";
import { RewardedInforVO, type RewardedInforVORow } from "../RewardedInforVO";

const TIMED = 4;

export interface WantedInforVORow extends RewardedInforVORow {
    /** 4 sends vassals away for a time; the others collect goods, which also drop in a mission (2) or in the hero trial (3). */
    func_type: number;
    /** Kind 4: number of vassals; others: good id, kind 2 also & mission id. */
    func_arg: string;
    /** Weight when the board is drawn; 0 = never. */
    weight: number;
    /** Goods to collect, or minutes for kind 4. */
    total: number;
    /** Colour of the text. */
    quality?: number;
    des?: string;
}

/** A task on the wanted board. */
export class WantedInforVO extends RewardedInforVO {
    readonly funcType: number;
    readonly weight: number;
    readonly total: number;
    readonly quality: number;
    readonly des: string;
    private readonly args: number[];

    constructor(row: WantedInforVORow) {
        super(row);
        this.funcType = num(row.func_type);
        this.args = ArrayUtils.stringToNumArr(row.func_arg);
        this.weight = num(row.weight);
        this.total = num(row.total);
        this.quality = num(row.quality);
        this.des = row.des ?? "";
    }

    getArg(index: number): number {
        return this.args[index];
    }

    /** How many vassals go. */
    get vassals(): number {
        return this.getArg(0);
    }

    /** What is to be collected. */
    get goodID(): number {
        return this.getArg(0);
    }

    /** Where the good drops. */
    get missionID(): number {
        return this.getArg(1);
    }

    get needTime(): boolean {
        return this.funcType === TIMED;
    }

    get needGood(): boolean {
        return !this.needTime;
    }
}
