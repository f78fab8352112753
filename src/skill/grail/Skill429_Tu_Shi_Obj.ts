/*
 * Sets up a half-size rock with one early hit and declares the kind of rigor for RigorBlow.
 */
import { ConstRole } from "../../battle/ConstRole";
import { RigorBlow } from "./RigorBlow";

/** A rock, which may petrify. */
export class Skill429_Tu_Shi_Obj extends RigorBlow {
    protected override readonly kind = ConstRole.RIGOR_STONE;

    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD");
        this.sound = "SKILL_BOOM2";
        this.createSeq(null, this.layer.obj, [3], 1, 0.5);
    }
}
