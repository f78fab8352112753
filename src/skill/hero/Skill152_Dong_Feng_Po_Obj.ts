import { BattleManager } from "../../battle/BattleManager";
import { SkillUtils } from "../../battle/factory/SkillUtils";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { AssetDict } from "../../core/load/AssetDict";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Move_Seq } from "../Skill_Move_Seq";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";
import { TargetHolder } from "../TargetHolder";

/** A whirlwind that then moves over the field; may kill summoned units at once. */
export class Skill152_Dong_Feng_Po_Obj extends Skill_Seq_Obj {
    private readonly holder = new TargetHolder();
    private readonly met: BaseRole[] = [];
    private wind: Skill_Move_Seq | null = null;

    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.createSeq(null, this.layer.obj, [10]);
        SoundManager.audio.play("SKILL_WIND");
    }

    override confirmHurt(target: BaseRole): void {
        if (this.holder.isExist(target)) return;
        this.holder.add(target);
        if (target.bool.isCall && MathUtils.checkOdds(this.getParam(3))) {
            target.setDirectHurt(2 * target.vo.maxHP.v);
            EffectManager.addMovieClip(AssetDict.getHitSeq("SEQ_HIT_SWORD"), target.x, target.centerY, this.layer.front);
            return;
        }
        super.confirmHurt(target);
        if (isHero(target, Att.POWER)) target.buff.add(new BuffData(Buff.MAGIC_DEFENCE_CUT, this.getParam(2), [this.getParam(1)]));
    }

    protected override handleComplete(): void {
        const { x, y, view } = this.caster;
        this.seq.visible = false;
        this.wind = this.keep(new Skill_Move_Seq());
        this.wind.rotate = false;
        this.wind.show(this.clip(), x, y, this.layer.obj, view.scale, 1.5);
        this.wind.setPos(BattleManager.instance.keepRectX(x + 750 * view.scale), y, 6);
        SoundManager.audio.play("SKILL_WIND");
    }

    override update(): void {
        super.update();
        const { met, skill, wind } = this;
        if (!wind) return;
        if (wind.kill) this.setKill();
        else for (const unit of SkillUtils.ellipseTargets(skill, wind.view, this.baseInfo.range, met)) this.confirmHurt(unit);
    }
}
