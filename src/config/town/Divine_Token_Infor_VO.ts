import { MathUtils } from "../../core/utils/MathUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface Divine_Token_Infor_VORow extends BaseInforVORow {
    /** The hero. */
    id: number;
    /** Chance of success at first, in percent; 0 = drawn from 1 to 15 each time. */
    rate?: number;
    /** Weight of being dealt to the board. */
    weight?: number;
    /** Least and most tokens a success gives. */
    min?: number;
    max?: number;
}

/** A hero whose tokens divination can bring. */
export class Divine_Token_Infor_VO extends BaseInforVO {
    readonly rate: number;
    readonly weight: number;
    private readonly min: number;
    private readonly max: number;

    constructor(row: Divine_Token_Infor_VORow) {
        super(row);
        this.rate = num(row.rate);
        this.weight = num(row.weight);
        this.min = num(row.min);
        this.max = num(row.max);
    }

    /** A newly drawn number of tokens. */
    get randValue(): number {
        return MathUtils.randomIntWithMax(this.min, this.max);
    }
}
