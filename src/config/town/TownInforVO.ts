import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface TownInforVORow extends BaseInforVORow {
    /** Mission whose three stars open the town; the town bears its name. */
    open_id: number;
    /** Rarity a vassal must have to govern it. */
    rare?: number;
    /** Tax before the governor's policy and loyalty. */
    tax?: number;
    /** Drop rolled when the town is probed. */
    drop: number;
}

/** A town that belongs to the mansion. */
export class TownInforVO extends BaseInforVO {
    readonly openID: number;
    readonly needRare: number;
    readonly taxNum: number;
    readonly dropID: number;

    constructor(row: TownInforVORow) {
        super(row);
        this.openID = num(row.open_id);
        this.needRare = num(row.rare);
        this.taxNum = num(row.tax);
        this.dropID = num(row.drop);
    }
}
