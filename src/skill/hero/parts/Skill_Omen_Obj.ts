/*
 * Delays the hit clip of a skill behind a short series of omens. A subclass calls announce once
 * its hit is set up, and may extend showOmen.
 */
import { GapTimer } from "../../../core/timer/GapTimer";
import { MathUtils } from "../../../core/utils/MathUtils";
import { EffectManager } from "../../../ui/effects/EffectManager";
import { Skill_Seq_Obj } from "../../Skill_Seq_Obj";

/** Small effects appear at random points of the area before the hit. */
export abstract class Skill_Omen_Obj extends Skill_Seq_Obj {
    protected announce(hitFrame: number): void {
        const strike = () => this.createSeq(null, this.layer.obj, [hitFrame]);
        // An omen appears at once and then every 0.2 seconds; after 0.8 the strike begins.
        this.keep(new GapTimer()).startNow(0.2, 0.8, this.showOmen, strike, this);
    }

    protected showOmen(): void {
        const { range } = this.baseInfo;
        // With a range of 200 the omens lie within 80 to each side and 40 up or down.
        const x = this._center.x + MathUtils.randomNum(-0.4, 0.4) * range;
        const y = this._center.y + MathUtils.randomNum(-0.2, 0.2) * range;
        EffectManager.addMovieClip(this.clip(), x, y, this.layer.obj);
    }
}
