/*
 * Sets up the look, sounds and single hit of the arrow, and names the kind of rigor for RigorBlow,
 * as nothing here reads that field.
 */
import { ConstRole } from "../../battle/ConstRole";
import { SoundManager } from "../../core/sound/SoundManager";
import { RigorBlow } from "./RigorBlow";

/** An ice arrow, which may freeze. */
export class Skill427_Bing_Jian_Obj extends RigorBlow {
    protected override readonly kind = ConstRole.RIGOR_ICE;

    protected override overCreate(): void {
        this.setHit("SEQ_HIT_BLUE");
        this.sound = "HIT_ICE";
        this.boom = true;
        this.createSeq(null, this.layer.obj, [5], 1, 0.5);
        SoundManager.audio.play("SKILL_BUFF");
    }
}
