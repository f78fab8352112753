/*
 * Keeps the current and maximum mana of one camp and announces changes made through `change`.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { snum } from "../../core/snum";

/** One camp's mana, from which its units pay their skills. */
export class ManaData {
    readonly curMP = new snum();
    readonly maxMP = new snum();

    change(delta: number): void {
        // Stays between 0 and the maximum: 950 of 1000 plus 100 gives 1000, and 30 minus 50 gives
        // 0.
        this.curMP.setv(Math.min(Math.max(this.curMP.v + delta, 0), this.maxMP.v));
        EventManager.dispatchEvent(EventName.REFRESH_MANA);
    }

    isLack(cost: number): boolean {
        return cost > this.curMP.v;
    }

    get manaPer(): number {
        return this.curMP.v / this.maxMP.v;
    }
}
