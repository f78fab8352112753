import type { MissionInforVO } from "../../config/campaign/MissionInforVO";
import { TownProxy } from "../town/TownProxy";
import type { TownVO } from "../town/TownVO";
import { MissionProxy } from "./MissionProxy";
import { StageVO } from "./StageVO";

/** The lord's success in a story mission. */
export class MissionVO extends StageVO<MissionInforVO> {
    /** The town of the mansion that a town battle opens. */
    get townVO(): TownVO | null {
        return this.isLarge ? TownProxy.instance.getWithMission(this.baseInfo.id) : null;
    }

    protected override getOther(id: number): MissionVO | null {
        return MissionProxy.instance.getVO(id);
    }
}
