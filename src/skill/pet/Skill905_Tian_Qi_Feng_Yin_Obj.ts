/*
 * Strikes through `PetBlow`, with agility as the weak attribute, and adds a protective buff
 * whenever the damage is counted. The buff goes to the pets alone.
 */
import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { PetBlow } from "./PetBlow";

/** The qilin's skill; hits heroes of agility twice, and reduces physical damage to its camp's pets. */
export class Skill905_Tian_Qi_Feng_Yin_Obj extends PetBlow {
    protected override readonly weak = Att.AGILITY;

    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIRE", "HIT_FIREBALL");
        this.boom = true;
        this.createSeq(null, this.layer.obj, [15]);
        SoundManager.audio.play("SKILL_QI_LIN");
    }

    override countHurt(): void {
        super.countHurt();
        // The camp's list holds heroes as well as pets, so without this filter the heroes would be
        // protected too.
        const pets = this.heroes(this.camp).filter(({ bool }) => bool.isPet);
        this.give(pets, new BuffData(Buff.PHYSICAL_REDUCTION, 3, [3]));
    }
}
