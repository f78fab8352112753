import { SkillUtils } from "../../../battle/factory/SkillUtils";
import type { BaseRole } from "../../../battle/role/BaseRole";
import type { MovieClipSeq } from "../../../core/clip/MovieClipSeq";
import { AssetDict } from "../../../core/load/AssetDict";
import { SoundManager } from "../../../core/sound/SoundManager";
import { GapTimer } from "../../../core/timer/GapTimer";
import type { ClipData } from "../../../engine/ClipData";
import { EffectManager } from "../../../ui/effects/EffectManager";
import type { PackSkill } from "../../PackSkill";

/** A cloud that follows a hero, and strikes all around him with lightning. */
export class Skill513_Cloud_Obj {
    kill = false;
    private readonly seq = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");
    private readonly timer = new GapTimer();
    private readonly struck: BaseRole[] = [];

    constructor(
        private readonly skill: PackSkill,
        private readonly hero: BaseRole,
    ) {
        this.seq.setSquences(this.clip("cloud"));
        this.follow();
        skill.layer.front.addChild(this.seq);
        this.timer.start(1, skill.getParam(1), this.hit, this.setKill, this, true, true);
    }

    update(): void {
        if (this.hero.isDead) {
            this.setKill();
            return;
        }
        this.follow();
        this.timer.update();
    }

    private follow(): void {
        this.seq.position.set(this.hero.x, Math.max(40, this.hero.y - 400));
    }

    private hit(): void {
        const { skill, hero, struck } = this;
        SkillUtils.ellipseTargets(skill, hero.location, skill.baseInfo.range, struck);
        for (const unit of struck) unit.countHurt((skill.getParam(0) * unit.vo.maxHP.v) / 100, 1, false);
        EffectManager.addMovieClip(this.clip("thunder"), hero.x, hero.y + 50, skill.layer.obj);
        SoundManager.audio.play("SKILL_BOOM_LEI");
    }

    private clip(name: string): ClipData | null {
        return AssetDict.getFac("SKILL513")?.clip(name) ?? null;
    }

    setKill(): void {
        this.kill = true;
    }

    destroy(): void {
        this.seq.recyle();
        this.timer.destroy();
    }
}
