import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Links the units hit: damage to one also hurts the others. */
export class Skill147_Mi_Huan_Ling_Yin_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.createSeq(null, this.layer.obj, [15]);
        this.give(this.heroes(this.camp, Att.AGILITY), new BuffData(Buff.ATTACK, this.getParam(4), [this.getParam(3)]));
        SoundManager.audio.play("SKILL_BUFF");
    }

    override countHurt(): void {
        const targets = this.collectTargets();
        super.countHurt(targets);
        const tied = targets.filter(({ isDead }) => !isDead);
        if (tied.length < 2) return;
        for (const unit of tied) unit.buff.add(new BuffData(Buff.LINKED, this.getParam(2), [this.getParam(1), [...tied]]));
    }
}
