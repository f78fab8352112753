/*
 * Counts the confirmed hits of the damage step and turns the count into a defence buff for the
 * caster. Soldiers among those hit also get a defence cut, after their damage.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { Unit } from "../../config/ids/Role";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Lowers the physical defence of soldiers; raises the hero's defences by the number of units hit. */
export class Skill120_Chi_Bo_Shang_Zhen_Obj extends Skill_Seq_Obj {
    private struck = 0;

    protected override overCreate(): void {
        this.sound = "SKILL_BOOM0";
        this.boom = true;
        this.createSeq(this.clip("main"), this.caster.view.frontContainer, [10]);
        // The sequence hangs in the caster's own container, so its position is relative to the
        // caster.
        this.seq.position.set(0, 0);
        SoundManager.audio.play("SKILL_NU_HOU");
    }

    override countHurt(): void {
        super.countHurt();
        // Must follow the inherited step, during which confirmHurt raises the count. With a
        // parameter of 10 and 7 units hit, the second value is 17.
        this.caster.buff.add(new BuffData(Buff.DEFENCES, this.getParam(4), [5, this.getParam(3) + this.struck]));
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        this.struck++;
        if (target.vo.unitType === Unit.SOLDIER)
            target.buff.add(new BuffData(Buff.PHYSICAL_DEFENCE_CUT, this.getParam(2), [this.getParam(1)]));
    }
}
