/*
 * At each strike timed by the base class, slows units of both camps by the default odds of
 * `isHit`: 35 percent for ours, 50 for the others.
 */
import { CampManager } from "../../battle/manager/CampManager";
import { Buff } from "../../config/ids/Buff";
import { BuffData } from "../../skill/buff/BuffData";
import { MissionWeather } from "./MissionWeather";

/** Rain slows people down. */
export class MissionEvent200_Obj extends MissionWeather {
    protected override readonly drops = "PARTICLE_RAIN";

    protected strike(): void {
        for (const role of CampManager.instance.list) if (this.isHit(role)) role.buff.add(new BuffData(Buff.SLOWED, 3, [50]));
    }
}
