/*
 * The counterpart of the strength tower: each strike puts an attack cut, one new object per unit,
 * on the opposing camp in reach.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../../skill/buff/BuffData";
import { AuraBuild } from "./AuraBuild";

/** Lowers the attack of our units. */
export class Build_Jian_Gong_Ta extends AuraBuild {
    protected override confirmAttack(): void {
        for (const role of this.around(this.targetCamp)) role.buff.add(new BuffData(Buff.ATTACK_CUT, this.getParam(2), [this.getParam(1)]));
        SoundManager.audio.play("SKILL_BUFF_GOLD");
    }
}
