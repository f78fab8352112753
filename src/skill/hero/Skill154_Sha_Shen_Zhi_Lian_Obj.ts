import { SkillUtils } from "../../battle/factory/SkillUtils";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { HurtData } from "../../battle/vo/HurtData";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Hits the whole field; if the hero has little health left, his camp becomes invincible for a while. */
export class Skill154_Sha_Shen_Zhi_Lian_Obj extends Skill_Seq_Obj {
    private extra!: HurtData;

    protected override overCreate(): void {
        const { _center, layer, rect } = this;
        this.extra = this.newHit(2);
        this.setHit("SEQ_HIT_BREAK", "SKILL_BOOM0");
        _center.set(rect.x + rect.width / 2, rect.y + rect.height / 2);
        this.createSeq(null, layer.front, [20], 1, 1.2);
        for (const x of [rect.left, rect.right]) EffectManager.addMovieClip(this.clip(), x, _center.y, layer.front, 1, 1.2);
        if (100 * this.caster.vo.hpPer <= this.getParam(2))
            this.give(SkillUtils.allFriends(this.skill), new BuffData(Buff.INVINCIBLE, this.getParam(3)));
        SoundManager.audio.play("SKILL_SHA_SHEN_ZHI_LIAN");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (isHero(target) && MathUtils.checkOdds(this.getParam(1))) target.setHurt(this.extra);
    }
}
