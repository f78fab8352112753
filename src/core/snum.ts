import { MathUtils } from "./utils/MathUtils";

/** A number of the game; it reads rounded to a few decimals, so that sums stay clean. */
export class snum {
    digi = 2;

    constructor(private value = 0) {}

    get v(): number {
        return MathUtils.toFixed(this.value, this.digi);
    }

    setv(value: number): void {
        this.value = value;
    }

    add(value: number): void {
        this.value = this.v + value;
    }

    reduce(value: number): void {
        this.value = this.v - value;
    }
}
