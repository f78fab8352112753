import type { BaseRole } from "../../battle/role/BaseRole";
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { isHero } from "../isHero";
import { Skill_Move_Seq } from "../Skill_Move_Seq";
import { Skill_Run_Obj } from "../Skill_Run_Obj";

/** A spear that carries along the units it hits. */
export class Skill150_Duan_Jing_Mao_Obj extends Skill_Run_Obj {
    private readonly spear = new Skill_Move_Seq();
    private readonly carried: { unit: BaseRole; offset: number }[] = [];

    protected override overCreate(): void {
        const { _center, caster, facing, spear } = this;
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        spear.rotate = false;
        this.keep(spear).show(this.clip(), caster.x, _center.y, this.layer.obj, facing);
        spear.setPos(caster.x + 300 * facing, _center.y, 6);
        SoundManager.audio.play("SKILL_THROW");
    }

    override update(): void {
        super.update();
        if (this.spear.kill) return;
        this.sweep(this.spear.view, 300, this.baseInfo.range);
        for (const { unit, offset } of this.carried) unit.x = this.spear.view.x + offset;
    }

    /** Units that cannot be moved, such as buildings, are hit but not carried along. */
    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (isHero(target, Att.AGILITY)) target.buff.add(new BuffData(Buff.PHYSICAL_DEFENCE_CUT, this.getParam(2), [this.getParam(1)]));
        if (!target.move.disabled) this.carried.push({ unit: target, offset: target.x - this.spear.view.x });
    }
}
