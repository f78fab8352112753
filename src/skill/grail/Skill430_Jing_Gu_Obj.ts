/*
 * Spreads the damage over three hit steps, with the root carried in the hurt data.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A ring that hits three times and roots its targets. */
export class Skill430_Jing_Gu_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.shareHurt(0.3333);
        // Travels with the hurt data instead of being added to a target here, and is in place
        // before the sequence starts.
        this.hurtData.buffs.push(new BuffData(Buff.ROOTED, this.getParam(2)));
        this.createSeq(null, this.layer.back, [10, 20, 30]);
        SoundManager.audio.play("SKILL_BUFF_GOLD");
    }
}
