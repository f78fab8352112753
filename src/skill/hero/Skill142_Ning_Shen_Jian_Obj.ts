import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Move_Seq } from "../Skill_Move_Seq";
import { Skill_Run_Obj } from "../Skill_Run_Obj";

/** One shot at the hero's target; then raises the rate of fire of friendly soldiers. */
export class Skill142_Ning_Shen_Jian_Obj extends Skill_Run_Obj {
    protected override overCreate(): void {
        const { _center, caster, layer } = this;
        const { centerY, curTarget, view, width, x, y } = caster;
        this.setHit("SEQ_HIT_BREAK", "HIT_BREAK");
        this.hurtData.buffs.push(new BuffData(Buff.MANA_CUT, this.getParam(2), [this.getParam(1)]));
        EffectManager.addMovieClip(this.clip("main"), x, y + 1, layer.obj);
        const arrow = this.keep(new Skill_Move_Seq());
        arrow.show(this.clip("fly"), x + width * view.scale, centerY, layer.front);
        arrow.setFunc(this.land, this);
        if (curTarget) arrow.setTarget(curTarget, 8);
        else arrow.setPos(_center.x, _center.y, 8);
        SoundManager.audio.play("SKILL_ARROW");
    }

    private land(): void {
        this.countHurt();
        this.give(this.soldiers, new BuffData(Buff.RATE_OF_FIRE, this.getParam(4), [this.getParam(3)]));
        SoundManager.audio.play("SKILL_BUFF");
    }
}
