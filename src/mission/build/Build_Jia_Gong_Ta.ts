/*
 * Each strike gives the units of its own camp in reach an attack buff, a new object for each so
 * that none is shared.
 */
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../../skill/buff/BuffData";
import { AuraBuild } from "./AuraBuild";

/** Makes the enemy's people hit harder. */
export class Build_Jia_Gong_Ta extends AuraBuild {
    protected override confirmAttack(): void {
        for (const role of this.around(this.camp)) role.buff.add(new BuffData(Buff.ATTACK, this.getParam(2), [this.getParam(1)]));
        SoundManager.audio.play("SKILL_BUFF_GOLD");
    }
}
