/** A number that counts towards its true value, quickly at first. */
export class TweenNum {
    /** What is shown. */
    cur = 0;

    update(target: number): void {
        const gap = target - this.cur;
        this.cur += Math.sign(gap) * Math.min(3, Math.ceil(0.1 * Math.abs(gap)));
    }
}
