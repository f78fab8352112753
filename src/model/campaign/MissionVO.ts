import type { MissionInforVO } from "../../config/campaign/MissionInforVO";
import { DefineData } from "../../config/DefineData";
import { DailyGoal } from "../../config/ids/Progress";
import { row } from "../../config/row";
import { MathUtils } from "../../core/utils/MathUtils";
import { RewardUtils } from "../good/RewardUtils";
import { RewardVO } from "../good/RewardVO";
import { HeroProxy } from "../hero/HeroProxy";
import { DailyProxy } from "../task/DailyProxy";
import { TownProxy } from "../town/TownProxy";
import type { TownVO } from "../town/TownVO";
import { WantedProxy } from "../town/WantedProxy";
import { MissionProxy } from "./MissionProxy";
import { StageVO } from "./StageVO";

/** Status of a won mission whose defeated general can still be recruited. */
const CAPTIVE = 2;

/** The lord's success in a story mission. */
export class MissionVO extends StageVO<MissionInforVO> {
    /** A general can be caught here whom the lord does not have yet. */
    get hasGeneral(): boolean {
        const { captive } = this.baseInfo;
        return captive !== null && !HeroProxy.instance.isExist(captive.role);
    }

    /** The player has not tried to recruit him yet. */
    get hasCaptive(): boolean {
        return this.status.v === CAPTIVE && this.hasGeneral;
    }

    get energy(): number {
        return DefineData.ENERGY_MISSION.v;
    }

    /** Also counts for the daily tasks. */
    override countFights(amount: number): void {
        DailyProxy.instance.addProcss(DailyGoal.MISSION, amount);
    }

    override findWanted(): RewardVO[] {
        return WantedProxy.instance.checkMission(this.baseInfo.id);
    }

    /** Only the first victory brings a captive. */
    override complete(): void {
        if (!this.isComplete) this.status.setv(this.hasGeneral ? CAPTIVE : 1);
    }

    /** The only attempt to recruit him: null on success, else a consolation reward. */
    tryCaptive(chance: number): RewardVO | null {
        const { role: id } = this.baseInfo.captive!;
        this.status.setv(1);
        if (MathUtils.checkOdds(chance)) {
            HeroProxy.instance.addEmploy(id);
            return null;
        }
        const gift = new RewardVO(row("hero", id).token.id, MathUtils.randomIntWithMax(5, 15));
        RewardUtils.addMulti([gift], false);
        return gift;
    }

    /** The town of the mansion that a town battle opens. */
    get townVO(): TownVO | null {
        return this.isLarge ? TownProxy.instance.getWithMission(this.baseInfo.id) : null;
    }

    protected override getOther(id: number): MissionVO | null {
        return MissionProxy.instance.getVO(id);
    }
}
