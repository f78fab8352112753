/*
 * A repeating timer drives the bites, each on a newly drawn random target, and the skill ends
 * itself once enough of them have landed.
 */
import { SkillUtils } from "../../battle/factory/SkillUtils";
import { SoundManager } from "../../core/sound/SoundManager";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { EffectManager } from "../../ui/effects/EffectManager";
import { Skill_Hurt_Obj } from "../Skill_Hurt_Obj";

const HITS = 10;

/** Hits a random enemy ten times. */
export class Skill703_Yue_Shi_Obj extends Skill_Hurt_Obj {
    private count = 0;

    protected override overCreate(): void {
        this.setHit("SEQ_HIT_PURPLE", "HIT_PUNCH");
        this.keep(new LoopTimer()).start(0.2, this.bite, this);
    }

    private bite(): void {
        const target = SkillUtils.randomOne(this.skill);
        // A tick without a target is not counted, so the skill waits for enemies until all ten
        // hits are dealt.
        if (!target) return;
        target.setHurt(this.hurtData);
        EffectManager.addMovieClip(this.clip(), target.x, target.y + 1, this.layer.obj);
        this.count++;
        if (this.count >= HITS) this.setKill();
        SoundManager.audio.play("SKILL_YUE_SHI", 0);
    }
}
