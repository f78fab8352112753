/*
 * Sets up the look, sounds and single hit of the hammer, turned the way the caster faces; the kind
 * of rigor is only declared here, for RigorBlow.
 */
import { ConstRole } from "../../battle/ConstRole";
import { SoundManager } from "../../core/sound/SoundManager";
import { RigorBlow } from "./RigorBlow";

/** A fire hammer, which may stun. */
export class Skill428_Lie_Yan_Chui_Obj extends RigorBlow {
    protected override readonly kind = ConstRole.RIGOR_STUN;

    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD");
        this.sound = "SKILL_BOOM0";
        this.boom = true;
        this.createSeq(null, this.layer.front, [10], this.facing);
        SoundManager.audio.play("SKILL_BUFF");
    }
}
