import { FixTimer } from "./FixTimer";

/** Calls back again and again. */
export class LoopTimer extends FixTimer {
    protected override expire(): void {
        this.cur.setv(0);
    }
}
