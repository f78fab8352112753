import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { flag, num } from "../cells";

export interface DialInforVORow extends BaseInforVORow {
    /** The digits to dial; a cell with a number is compared by value, so leading zeros do not count. */
    tel: string | number;
    /** Who answers. */
    name?: string;
    /** Dialogue row played when the call connects. */
    dialog: number;
    /** 1 gives a reward, 2 starts the battle in the secret room. */
    func_type?: number;
    /** Kind 1: reward id. */
    func_arg?: string;
    /** 1 = works every time, else once. */
    repeat?: number;
}

/** A number that the phone can call. */
export class DialInforVO extends BaseInforVO {
    readonly tel: string | number;
    readonly name: string;
    readonly dialog: number;
    readonly funcType: number;
    readonly canRepeat: boolean;
    private readonly args: number[];

    constructor(row: DialInforVORow) {
        super(row);
        this.tel = row.tel ?? "";
        this.name = row.name ?? "";
        this.dialog = num(row.dialog);
        this.funcType = num(row.func_type);
        this.args = row.func_arg ? ArrayUtils.stringToNumArr(row.func_arg) : [];
        this.canRepeat = flag(row.repeat);
    }

    getArg(index: number): number {
        return this.args[index];
    }

    get rewardID(): number {
        return this.getArg(0);
    }
}
