import { ConstRole } from "../../battle/ConstRole";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { HurtData } from "../../battle/vo/HurtData";
import { CommonText } from "../../config/CommonText";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { Unit } from "../../config/ids/Role";
import { Lang } from "../../config/Lang";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** An explosion that pulls soldiers to its centre; heroes of strength may take more damage. */
export class Skill141_Bao_Lie_Jian_Obj extends Skill_Seq_Obj {
    private extra!: HurtData;

    protected override overCreate(): void {
        this.sound = "SKILL_BOOM1";
        this.boom = true;
        this.setHit("SEQ_HIT_FIRE_BOOM");
        this.extra = this.newHit(this.getParam(2));
        this.createSeq(null, this.layer.obj, [24]);
        SoundManager.audio.play("SKILL_BUFF");
    }

    override confirmHurt(target: BaseRole): void {
        if (target.vo.unitType === Unit.SOLDIER) this.pull(target);
        if (isHero(target, Att.POWER) && MathUtils.checkOdds(this.getParam(1))) {
            target.setHurt(this.extra);
            target.word.addPop(Lang.load(CommonText.TIMES, null, this.getParam(2)), Ink.accent);
        } else super.confirmHurt(target);
    }

    private pull(soldier: BaseRole): void {
        const { x, y } = this._center;
        soldier.buff.add(new BuffData(Buff.STUNNED, 1, [ConstRole.RIGOR_STUN]));
        soldier.setLocation(x + Math.floor(MathUtils.randomNum(-20, 20)), y + Math.floor(MathUtils.randomNum(-20, 20)));
    }
}
