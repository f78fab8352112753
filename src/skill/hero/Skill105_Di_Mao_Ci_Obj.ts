/*
 * Picks up to three spots under enemies, shows a spear at each and deals the damage 0.3 seconds
 * later. The override of collectTargets replaces the usual area with the surroundings of these
 * spots, so the spots must be filled before damage is counted.
 */
import type { PointData } from "pixi.js";
import { SkillUtils } from "../../battle/factory/SkillUtils";
import type { BaseRole } from "../../battle/role/BaseRole";
import { AssetDict } from "../../core/load/AssetDict";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { Skill_Run_Obj } from "../Skill_Run_Obj";

/** Spears come out of the ground under three random enemies and hit everyone around. */
export class Skill105_Di_Mao_Ci_Obj extends Skill_Run_Obj {
    private readonly spikes: PointData[] = [];

    protected override overCreate(): void {
        this.setHit(AssetDict.getAni("SEQ_HIT_SWORD"), "HIT_SWORD");
        const found = SkillUtils.allTargets(this.skill);
        // Ends at three spots or when no candidate is left; without enemies no spear appears.
        while (found.length && this.spikes.length < 3) {
            const { x, y } = ArrayUtils.randomOne(found, true);
            // Copies the coordinates, so a spot stays put when its enemy walks on.
            this.spikes.push({ x, y });
            EffectManager.addMovieClip(this.clip(), x, y, this.layer.obj);
        }
        this.keep(new FixTimer()).start(0.3, this.countHurt, this);
        this.keep(new FixTimer()).start(0.7);
        SoundManager.audio.play("SKILL_DI_CI");
    }

    protected override collectTargets(): BaseRole[] {
        const { range } = this.baseInfo;
        // Looks at the enemies afresh, so one that left the spots escapes and one that came near
        // is hit. A unit near several spears is still listed once.
        return SkillUtils.allTargets(this.skill).filter(({ location }) =>
            this.spikes.some(spike => MathUtils.inEllipse(location, spike, range)),
        );
    }
}
