import { snum } from "./snum";

/** A number that never rises above its cap. */
export class MaxValue {
    private readonly cap: snum;
    private readonly value = new snum();

    constructor(cap: number) {
        this.cap = new snum(cap);
    }

    get v(): number {
        return this.value.v;
    }
    set v(value: number) {
        this.value.setv(Math.min(value, this.cap.v));
    }
}
