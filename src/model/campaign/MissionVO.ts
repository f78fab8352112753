import type { MissionInforVO } from "../../config/campaign/MissionInforVO";
import { HeroProxy } from "../hero/HeroProxy";
import { TownProxy } from "../town/TownProxy";
import type { TownVO } from "../town/TownVO";
import { MissionProxy } from "./MissionProxy";
import { StageVO } from "./StageVO";

/** The status of a won mission whose beaten general still waits for the lord. */
const CAPTIVE = 2;

/** The lord's success in a story mission. */
export class MissionVO extends StageVO<MissionInforVO> {
    /** A general can be caught here whom the lord does not have yet. */
    get hasGeneral(): boolean {
        const { captureArr } = this.baseInfo;
        return captureArr !== null && !HeroProxy.instance.isExist(captureArr[0].v);
    }

    /** The lord has not tried to win him over yet. */
    get hasCaptive(): boolean {
        return this.status.v === CAPTIVE && this.hasGeneral;
    }

    /** Only the first victory brings a captive. */
    override complete(): void {
        if (!this.isComplete) this.status.setv(this.hasGeneral ? CAPTIVE : 1);
    }

    /** There is one try. */
    tryCaptive(): void {
        this.status.setv(1);
    }

    /** The town of the mansion that a town battle opens. */
    get townVO(): TownVO | null {
        return this.isLarge ? TownProxy.instance.getWithMission(this.baseInfo.id) : null;
    }

    protected override getOther(id: number): MissionVO | null {
        return MissionProxy.instance.getVO(id);
    }
}
