import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Fire around the hero; may lower the magic defence of enemy heroes of wisdom and raise friendly heroes' rate of fire. */
export class Skill111_Lie_Huo_Yan_Bo_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        const { x, y } = this.caster;
        this._center.set(x, y + 1);
        this.setHit("SEQ_HIT_FIREBALL", "HIT_FIRE");
        this.createSeq(this.clip("seq"), this.layer.obj, [10], 1, 1.2);
        if (MathUtils.checkOdds(this.getParam(1))) {
            const seconds = this.getParam(4);
            this.give(this.heroes(this.targetCamp, Att.WIT), new BuffData(Buff.MAGIC_DEFENCE_CUT, seconds, [this.getParam(2)]));
            this.give(this.heroes(this.camp), new BuffData(Buff.RATE_OF_FIRE, seconds, [this.getParam(3)]));
        }
        SoundManager.audio.play("SKILL_FIRE_OUT");
    }
}
