/*
 * Prepares the hit effect and an added root, then creates the sequence and plays its sound.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** A tentacle that roots its targets. */
export class Skill701_Chu_Jiao_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_BLUE", "HIT_PUNCH");
        // Travels with the hurt data, so the root is tied to the hit.
        this.hurtData.buffs.push(new BuffData(Buff.ROOTED, 2));
        this.createSeq(null, this.layer.obj, [12]);
        SoundManager.audio.play("SKILL_BUFF");
    }
}
