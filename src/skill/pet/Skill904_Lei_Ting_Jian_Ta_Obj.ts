import { Att } from "../../config/ids/Att";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { PetBlow } from "./PetBlow";

/** The black tortoise's skill; hits heroes of wisdom twice, and raises the dodge of its camp's heroes. */
export class Skill904_Lei_Ting_Jian_Ta_Obj extends PetBlow {
    protected override readonly weak = Att.WIT;

    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        this.boom = true;
        this.createSeq(null, this.layer.obj, [4], 1, 2);
        SoundManager.audio.play("SKILL_XUAN_WU");
    }

    override countHurt(): void {
        super.countHurt();
        this.give(this.heroes(this.camp), new BuffData(Buff.DODGE, 3, [3]));
    }
}
