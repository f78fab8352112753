import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface ForgeArgInforVORow extends BaseInforVORow {
    /** Attribute id. */
    id: number;
    /** Forge level. */
    level?: number;
    /** The attribute becomes value x ratio + extra. */
    ratio?: number;
    extra?: number;
}

/** How a forge level strengthens one attribute of the piece in the slot. */
export class ForgeArgInforVO extends BaseInforVO {
    readonly level: number;
    readonly ratio: number;
    readonly extra: number;

    constructor(row: ForgeArgInforVORow) {
        super(row);
        this.level = num(row.level);
        this.ratio = num(row.ratio);
        this.extra = num(row.extra);
    }
}
