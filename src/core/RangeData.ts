/*
 * Reads the two ends of a range from one text and draws random numbers between them, whole or
 * rounded to some decimals.
 */
import { snum } from "./snum";
import { ArrayUtils } from "./utils/ArrayUtils";
import { MathUtils } from "./utils/MathUtils";

/** A range of a table cell, "min&max", to draw from. */
export class RangeData {
    private readonly low: snum;
    private readonly high: snum;

    constructor(text: string) {
        const [min, max] = ArrayUtils.stringToNumArr(text);
        this.low = new snum(min);
        this.high = new snum(max);
    }

    get min(): number {
        return this.low.v;
    }
    get max(): number {
        return this.high.v;
    }

    /**
     * Draws on a grid of whole numbers: with 2 decimals, "0.5&1.5" gives a draw between 50 and
     * 150, divided by 100.
     */
    randValue(decimals = 2): number {
        if (decimals <= 0) return MathUtils.randomIntWithMax(this.min, this.max);
        const scale = 10 ** decimals;
        return MathUtils.toFixed(MathUtils.randomIntWithMax(this.min * scale, this.max * scale) / scale, decimals);
    }
}
