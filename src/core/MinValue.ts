import { snum } from "./snum";

/** A number that is never set below its floor; it starts at 0 all the same. */
export class MinValue {
    private readonly floor: snum;
    private readonly value = new snum();

    constructor(floor = 0) {
        this.floor = new snum(floor);
    }

    get v(): number {
        return this.value.v;
    }
    set v(value: number) {
        this.value.setv(Math.max(value, this.floor.v));
    }
}
