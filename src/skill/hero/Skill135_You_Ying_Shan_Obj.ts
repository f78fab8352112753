/*
 * Launches five fans from the caster to the edge of the field he faces, each aimed at its own
 * random height. The healing cut travels in the hurt data, while the cut in rate of fire is one
 * prepared BuffData that confirmHurt gives out by a roll, and only to heroes of strength.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { You_Ying_Shan_Obj } from "./parts/You_Ying_Shan_Obj";

/** Five fans fly across the field; they reduce healing, and may lower the rate of fire of heroes of strength. */
export class Skill135_You_Ying_Shan_Obj extends Skill_Run_Obj {
    private buffData!: BuffData;

    protected override overCreate(): void {
        const { caster, rect } = this;
        this.setHit(this.clip("hit"), "HIT_PUNCH");
        this.hurtData.buffs.push(new BuffData(Buff.CURE_CUT, this.getParam(2), [this.getParam(1)]));
        this.buffData = new BuffData(Buff.RATE_OF_FIRE_CUT, this.getParam(5), [this.getParam(4)]);
        const edge = caster.view.scale > 0 ? rect.right : rect.left;
        for (let i = 0; i < 5; i++) {
            const fan = this.keep(new You_Ying_Shan_Obj(this));
            fan.show(this.clip("fly"), caster.x, caster.centerY, this.layer.front);
            // All fans share the same end x, so only the height spreads them; it is drawn from 0
            // to Layers.sh, not from the rect that gives the edge.
            fan.setPos(edge, MathUtils.randomIntWithMax(0, Layers.sh), MathUtils.randomIntWithMax(3, 6));
        }
        SoundManager.audio.play("SKILL_FAN");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (MathUtils.checkOdds(this.getParam(3)) && isHero(target, Att.POWER)) target.buff.add(this.buffData);
    }
}
