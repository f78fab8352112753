/*
 * Sets the burning hit effect and plays one sequence whose single hit comes late, at 30, after the
 * fire closes in.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Fire closes in from all sides. */
export class Skill104_Ba_Mian_Huo_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIRE");
        this.createSeq(null, this.layer.obj, [30]);
        SoundManager.audio.play("SKILL_BURN");
    }
}
