import type { BaseRole } from "../../battle/role/BaseRole";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** May lower the critical chances of the units hit, and heals friendly heroes around. */
export class Skill160_Yin_Zhi_Yin_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.createSeq(this.clip("main"), this.layer.obj, [20]);
        SoundManager.audio.play("SKILL_YIN_ZHI_YIN");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (MathUtils.checkOdds(this.getParam(2))) target.buff.add(new BuffData(Buff.CRIT_CUT, this.getParam(4), [this.getParam(3)]));
    }

    override countHurt(): void {
        super.countHurt();
        const { caster } = this;
        const near = TargetUtils.ellipseCamp(this.camp, this._center, this.baseInfo.range);
        const healed = [caster, ...near.filter(unit => unit !== caster && isHero(unit))];
        const share = Math.ceil((this.hurtData.value.v * this.getParam(1) * 0.01) / healed.length);
        for (const hero of healed) hero.setCure(share);
    }
}
