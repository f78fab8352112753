import type { PointData } from "pixi.js";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Move_Seq } from "../Skill_Move_Seq";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A ball of lightning that moves forward until it touches an enemy and explodes. */
export class Skill161_Tai_Ping_Lei_Ming_Obj extends Skill_Seq_Obj {
    private readonly ball = new Skill_Move_Seq();
    private burst = false;

    protected override overCreate(): void {
        const { _center, ball, caster, rect } = this;
        const { view, width, x } = caster;
        this.setHit("SEQ_HIT_BLUE", "HIT_THUNDER");
        this.hurtData.buffs.push(new BuffData(Buff.STUNNED, 1, [ConstRole.RIGOR_PALSY]));
        ball.rotate = false;
        this.keep(ball).show(this.clip("fly"), x + view.scale * width, _center.y, this.layer.obj, view.scale);
        ball.setPos(view.scale > 0 ? rect.right : rect.left, _center.y, 8);
        SoundManager.audio.play("SKILL_BUFF");
    }

    override update(): void {
        super.update();
        if (this.burst) return;
        if (this.ball.kill) this.setKill();
        else this.checkBoom(this.ball.view);
    }

    private checkBoom(place: PointData): void {
        const met = CampManager.instance
            .getList(this.targetCamp)
            .find(unit => !unit.isDead && MathUtils.inCircle(unit.location, place, 50));
        if (met) this.confirmBoom(met.location);
    }

    private confirmBoom(place: PointData): void {
        this.burst = this.ball.kill = true;
        this._center.copyFrom(place);
        this.createSeq(this.clip("boom"), this.layer.obj, [5]);
        SoundManager.audio.play("SKILL_BOOM_LEI");
        ShakeEffect.create(true);
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (MathUtils.checkOdds(this.getParam(1)) && isHero(target, Att.POWER))
            target.buff.add(new BuffData(Buff.PHYSICAL_DEFENCE_CUT, this.getParam(3), [this.getParam(2)]));
    }
}
