/*
 * Plays a short clip and hands the first target found to the skill itself, which keeps the mark
 * after the clip.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";
import type { Skill140_Xi_Xing_Mi_Fa } from "./Skill140_Xi_Xing_Mi_Fa";

/** The first unit hit is marked. */
export class Skill140_Xi_Xing_Mi_Fa_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.setHit(null, "HIT_PUNCH");
        this.createSeq(this.clip("main"), this.layer.obj, [5]);
        SoundManager.audio.play("SKILL_BUFF");
    }

    override countHurt(): void {
        const [first] = this.collectTargets();
        // Marking comes before the hurt, so a target killed by this very hit already counts.
        if (first) (this.skill as Skill140_Xi_Xing_Mi_Fa).add(first);
        super.countHurt();
    }
}
