/*
 * Adds a floored share of base attack, set by parameter 0, and parameter 1 unscaled to RePhy,
 * under a half-size skin.
 */
import { BuffObj } from "../BuffObj";

/** Raises attack and physical damage reduction. */
export class Buff103_Elai_Obj extends BuffObj {
    protected override readonly skin = "SKILL118";
    protected override readonly skinScale = 0.5;

    protected override startBuff(): void {
        this.change("ATK", Math.floor(this.percent(0, this.vo.baseATK.v)));
        this.change("RePhy", this.getParam(1));
    }
}
