import { DailyGoal } from "../../config/ids/Progress";
import type { Tavern_Buy_Infor_VO } from "../../config/town/Tavern_Buy_Infor_VO";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { OfferVO } from "../OfferVO";
import { DailyProxy } from "../task/DailyProxy";

/** An offer of the tavern for one day of the week. */
export class TavernBuyVO extends OfferVO<Tavern_Buy_Infor_VO> {
    override get isOpen(): boolean {
        return TimeProxy.instance.cur.week === this.baseInfo.week;
    }

    override handleBuy(): void {
        DailyProxy.instance.addProcss(DailyGoal.TAVERN);
    }
}
