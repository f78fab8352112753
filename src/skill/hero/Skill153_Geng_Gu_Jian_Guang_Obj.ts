import type { BaseRole } from "../../battle/role/BaseRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { Lang } from "../../config/Lang";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";
import { SkillText } from "../SkillText";

/** May remove all good buffs from the units hit. */
export class Skill153_Geng_Gu_Jian_Guang_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.sound = "SKILL_BOOM1";
        this.boom = true;
        this.setHit("SEQ_HIT_BLUE");
        this.createSeq(null, this.layer.obj, [20]);
        this.give(this.heroes(this.camp, Att.AGILITY), new BuffData(Buff.PHYSICAL_DEFENCE, this.getParam(3), [this.getParam(2)]));
        SoundManager.audio.play("SKILL_RELEASE");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (target.isDead || !MathUtils.checkOdds(this.getParam(1)) || !target.buff.hasGood) return;
        target.buff.removeAll(false);
        target.word.addPop(Lang.load(SkillText.BLESSINGS_GONE));
    }
}
