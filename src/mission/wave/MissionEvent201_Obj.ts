/*
 * Stuns a random share of the units of both camps with an ice effect at each strike that the base
 * class times.
 */
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../../skill/buff/BuffData";
import { MissionWeather } from "./MissionWeather";

/** Snow freezes people. */
export class MissionEvent201_Obj extends MissionWeather {
    protected override readonly drops = "PARTICLE_SNOW";

    protected strike(): void {
        // The draws are kept in a list, so that each unit is drawn once and the sound plays only
        // if somebody was hit.
        const hit = CampManager.instance.list.filter(role => this.isHit(role));
        for (const role of hit) role.buff.add(new BuffData(Buff.STUNNED, 2, [ConstRole.RIGOR_ICE]));
        if (hit.length) SoundManager.audio.play("HIT_ICE");
    }
}
