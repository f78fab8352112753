import { ConstData } from "../../core/ConstData";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { flag, num } from "../cells";
import { rollValue } from "../rollValue";

export interface PetLatentInforVORow extends BaseInforVORow {
    /** From 1; a saved 0 is a closed slot. */
    id: number;
    /** Attribute, 3 to 15. */
    att_id: number;
    min?: number;
    max?: number;
    /** 1 = a percentage. */
    per?: number;
}

/** An attribute that a pet's latent slot can roll. */
export class PetLatentInforVO extends BaseInforVO {
    readonly attID: number;
    readonly min: number;
    readonly max: number;
    readonly isPer: boolean;

    constructor(row: PetLatentInforVORow) {
        super(row);
        this.attID = num(row.att_id);
        this.min = num(row.min);
        this.max = num(row.max);
        this.isPer = flag(row.per);
    }

    /** A newly rolled value. */
    get randValue(): number {
        return rollValue(this.min, this.max, !this.isPer && ConstData.INT_ATT.includes(this.attID));
    }
}
