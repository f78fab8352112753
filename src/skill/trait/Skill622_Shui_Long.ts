/*
 * Hits each unit of the target camp with the same damage at each interval, and plays a clip on
 * each of them. The name and the sound come once per round.
 */
import { TargetUtils } from "../../battle/target/TargetUtils";
import { AssetDict } from "../../core/load/AssetDict";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ALoopSkill } from "../ALoopSkill";

/** Hits all enemies at intervals. */
export class Skill622_Shui_Long extends ALoopSkill {
    protected override overLoop(): void {
        const { owner, hit } = this;
        if (!owner) return;
        hit.hitSkin = AssetDict.getHitSeq("SEQ_HIT_BLUE");
        hit.hitSound = "HIT_PUNCH";
        // Set anew each round, so changes of the owner's attack count: 400 at 150 percent gives
        // 600.
        hit.value.setv(owner.vo.curATK.v * this.getParam(0) * 0.01);
        for (const unit of TargetUtils.getCamp(this.targetCamp)) {
            unit.setHurt(hit);
            EffectManager.addMovieClip("SKILL622", unit.x, unit.y, this.layer.front);
        }
        this.showName();
        SoundManager.audio.play("SKILL_DRAGON");
    }
}
