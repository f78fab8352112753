import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface BodyInforVORow extends BaseInforVORow {
    /** Attribute that gems in this slot must carry. */
    att_id?: number;
}

/** A slot of a hero for equipment. */
export class BodyInforVO extends BaseInforVO {
    readonly gemAtt: number;

    constructor(row: BodyInforVORow) {
        super(row);
        this.gemAtt = num(row.att_id);
    }
}
