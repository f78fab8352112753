/*
 * Strikes in two beats: the main sequence with a bang at creation, and 0.2 seconds later the
 * second bang with the small effects and the buff. The small effects are mere pictures, while
 * damage belongs to the main sequence.
 */
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** An explosion, then four smaller effects around it; raises the attack of friendly heroes of strength. */
export class Skill113_Huo_Lei_Bao_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIRE_BOOM");
        this.createSeq(null, this.layer.obj, [10], 1, 0.7);
        this.bang();
        this.keep(new FixTimer()).start(0.2, this.spread, this);
    }

    private spread(): void {
        const strong = this.heroes(this.camp, Att.POWER);
        this.give(strong, new BuffData(Buff.ATTACK, this.getParam(2), [this.getParam(1)]));
        // The buff sound plays only if at least one hero qualified.
        if (strong.length) SoundManager.audio.play("SKILL_BUFF");
        const { range } = this.baseInfo;
        // With a range of 200 the effects stand 80 to the left and right, but only 40 above and
        // below.
        for (const [dx, dy] of AROUND)
            EffectManager.addMovieClip(this.clip(), this._center.x + dx * range, this._center.y + dy * range, this.layer.obj, 0.5);
        this.bang();
    }

    private bang(): void {
        SoundManager.audio.play("SKILL_BOOM0");
        ShakeEffect.create(true);
    }
}

/**
 * Declared after the class, which works because it is read only when spread runs, long after the
 * module has loaded.
 */
const AROUND = [
    [-0.4, 0],
    [0.4, 0],
    [0, -0.2],
    [0, 0.2],
] as const;
