/*
 * Puts a slowing buff on the owner's current target, with a clip and a sound, and does nothing if
 * that target is missing or dead.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ASkill } from "../ASkill";
import { BuffData } from "../buff/BuffData";

/** Attacks slow the target. */
export class Skill600_Han_Feng extends ASkill {
    private cold: BuffData | null = null;

    protected override confirmExe(): void {
        const target = this.owner?.curTarget;
        if (!target || target.isDead) return;
        // Built at the first hit and reused afterwards, so parameter 0 is read that one time.
        this.cold ??= new BuffData(Buff.SLOWED, 2, [this.getParam(0)]);
        target.buff.add(this.cold);
        EffectManager.addMovieClip("SKILL600", target.x, target.y, this.layer.front);
        SoundManager.audio.play("AUDIO_WIND_COLD");
    }
}
