import { RangeData } from "../../core/RangeData";
import { num } from "../cells";

export interface PetGrowInforVORow {
    /** Quality of the pet, 0 to 5. */
    quality: number;
    /** Growth of ordinary pets: min & max, whole; 100 = factor 1. */
    normal: string;
    /** Growth of variants: min & max. */
    var: string;
}

/** The growth that pets of one quality can have. */
export class PetGrowInforVO {
    readonly quality: number;
    private readonly normal: RangeData;
    private readonly variant: RangeData;

    constructor(row: PetGrowInforVORow) {
        this.quality = num(row.quality);
        this.normal = new RangeData(row.normal);
        this.variant = new RangeData(row.var);
    }

    get randNormal(): number {
        return this.normal.randValue(0);
    }

    get randVar(): number {
        return this.variant.randValue(0);
    }
}
