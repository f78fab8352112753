import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface GatherInforVORow extends BaseInforVORow {
    /** 1 wood, 2 mine */
    type?: number;
    /** what one point holds */
    total?: number;
    /** seconds of one gathering step */
    speed?: number;
    /** taken by one step */
    amount?: number;
    /** The picture's anchor in pixels. */
    ax?: number;
    ay?: number;
}

/** A kind of tree or mine on the battle field. */
export class GatherInforVO extends BaseInforVO {
    readonly type: number;
    readonly total: number;
    readonly speed: number;
    readonly amount: number;
    readonly ax: number;
    readonly ay: number;

    constructor(row: GatherInforVORow) {
        super(row);
        this.type = num(row.type);
        this.total = num(row.total);
        this.speed = num(row.speed);
        this.amount = num(row.amount);
        this.ax = num(row.ax);
        this.ay = num(row.ay);
    }

    get isWood(): boolean {
        return this.type <= 1;
    }
}
