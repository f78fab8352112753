/*
 * Shoots an arrow from the caster to the aimed centre, where burst starts the boom clip that does
 * the hit. Nothing is hurt by the flight itself, as the boom clip is created only on arrival.
 * Rooting travels in the hurt data, while confirmHurt adds a slower rate of fire for soldiers.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { Unit } from "../../config/ids/Role";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Move_Seq } from "../Skill_Move_Seq";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** An arrow that explodes at its target and roots the units hit. */
export class Skill131_Bai_Bu_Chuan_Yang_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        const { x, y, width, height, view } = this.caster;
        this.setHit("SEQ_HIT_BLUE");
        this.hurtData.buffs.push(new BuffData(Buff.ROOTED, this.getParam(1)));
        this.hitback = this.getParam(1);
        this.sound = "SKILL_BOOM1";
        this.boom = true;
        const arrow = this.keep(new Skill_Move_Seq());
        arrow.show(this.clip("fly"), x + width * view.scale, y - 0.5 * height, this.layer.front);
        arrow.setFunc(this.burst, this);
        arrow.setPos(this._center.x, this._center.y, 15);
        SoundManager.audio.play("SKILL_ARROW");
    }

    private burst(): void {
        // The area is fixed by the centre aimed at, so a target that walks away during the flight
        // can escape.
        this.createSeq(this.clip("boom"), this.layer.obj, [2]);
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (target.vo.unitType === Unit.SOLDIER) target.buff.add(new BuffData(Buff.RATE_OF_FIRE_CUT, this.getParam(3), [this.getParam(2)]));
    }
}
