import { SkillUtils } from "../../../battle/factory/SkillUtils";
import type { BaseRole } from "../../../battle/role/BaseRole";
import type { HurtData } from "../../../battle/vo/HurtData";
import type { MovieClipSeq } from "../../../core/clip/MovieClipSeq";
import { AssetDict } from "../../../core/load/AssetDict";
import { SoundManager } from "../../../core/sound/SoundManager";
import { GapTimer } from "../../../core/timer/GapTimer";
import { EffectManager } from "../../../ui/effects/EffectManager";
import type { PackSkill } from "../../PackSkill";

const REACH = 250;

/** A sword that hangs over a hero and stabs at all around him. */
export class Skill505_Sword_Obj {
    kill = false;
    private readonly seq = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");
    private readonly timer = new GapTimer();
    private readonly struck: BaseRole[] = [];

    constructor(
        private readonly skill: PackSkill,
        private readonly hero: BaseRole,
        private readonly blow: HurtData,
    ) {
        this.seq.setSquences(AssetDict.getAni("SKILL505"));
        this.seq.position.copyFrom(hero.location);
        skill.layer.front.addChild(this.seq);
        this.timer.start(1, skill.getParam(1), this.hit, this.setKill, this, true, true);
    }

    update(): void {
        if (this.hero.isDead) {
            this.setKill();
            return;
        }
        this.seq.update();
        this.seq.position.copyFrom(this.hero.location);
        this.timer.update();
    }

    private hit(): void {
        const { skill, hero, blow, struck } = this;
        const value = (skill.getParam(0) * hero.vo.curATK.v) / 100;
        SkillUtils.ellipseTargets(skill, hero.location, Math.max(REACH, hero.vo.skinInfo.range), struck);
        for (const unit of struck) {
            unit.countHurt(value, blow.type.v, blow.noDef);
            EffectManager.addMovieClip(AssetDict.getHitSeq("SEQ_HIT_GOLD"), unit.x, unit.centerY, skill.layer.front);
        }
        if (struck.length) SoundManager.audio.play("HIT_PUNCH");
    }

    setKill(): void {
        this.kill = true;
    }

    destroy(): void {
        this.seq.recyle();
        this.timer.destroy();
    }
}
