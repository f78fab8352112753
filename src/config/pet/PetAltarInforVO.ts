import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface PetAltarInforVORow extends BaseInforVORow {
    name?: string;
    /** Pets of nature 0 & pets of nature 1 that it takes. */
    need: string;
    /** Minutes. */
    time?: number;
    /** Chance of success in percent, before stones. */
    rate?: number;
    /** Chance in percent that the bred pet is a variant. */
    var?: number;
    /** VIP level that opens it; 0 = open to all. */
    open?: number;
    /** Premium currency that ends a breeding at once. */
    speed_price?: number;
}

/** An altar where pets breed. */
export class PetAltarInforVO extends BaseInforVO {
    readonly name: string;
    /** Seconds. */
    readonly needTime: number;
    readonly rate: number;
    readonly varRate: number;
    readonly openVip: number;
    readonly speedPrice: number;
    private readonly natures: number[];

    constructor(row: PetAltarInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.natures = ArrayUtils.stringToNumArr(row.need);
        this.needTime = 60 * num(row.time);
        this.rate = num(row.rate);
        this.varRate = num(row.var);
        this.openVip = num(row.open);
        this.speedPrice = num(row.speed_price);
    }

    getNatureNeed(nature: number): number {
        return this.natures[nature];
    }
}
