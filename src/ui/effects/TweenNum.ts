/** A number that is animated towards its target value, slowing down. */
export class TweenNum {
    /** The displayed value. */
    cur = 0;

    update(target: number): void {
        const gap = target - this.cur;
        this.cur += Math.sign(gap) * Math.min(3, Math.ceil(0.1 * Math.abs(gap)));
    }
}
