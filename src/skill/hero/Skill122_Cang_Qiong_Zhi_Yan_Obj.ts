import type { BaseRole } from "../../battle/role/BaseRole";
import type { HurtData } from "../../battle/vo/HurtData";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";
import { hurtAgain } from "./parts/hurtAgain";

/** Units that are hit cannot be healed for a while; heroes of agility may be hit twice. */
export class Skill122_Cang_Qiong_Zhi_Yan_Obj extends Skill_Seq_Obj {
    private extra!: HurtData;

    protected override overCreate(): void {
        this.extra = this.newHit(this.getParam(2));
        this.setHit("SEQ_HIT_RED");
        this.hurtData.buffs.push(new BuffData(Buff.NO_HEALING, this.getParam(1)));
        this.openEyes();
        SoundManager.audio.play("SKILL_CQZY");
    }

    /** Shows the clips in the middle of the field, while the hit stays where it was aimed. */
    private openEyes(): void {
        const { _center, layer, rect } = this;
        const aim = _center.clone();
        const [x, y] = [rect.left + rect.width / 2, rect.bottom - 50];
        _center.set(x, y);
        this.createSeq(null, layer.obj, [19], 1, 0.9);
        _center.copyFrom(aim);
        for (const dx of [-300, 300]) EffectManager.addMovieClip(this.clip(), x + dx, y - 100, layer.obj, 1, 0.9);
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (!target.isDead && MathUtils.checkOdds(this.getParam(2)) && isHero(target, Att.AGILITY)) hurtAgain(target, this.extra);
    }
}
