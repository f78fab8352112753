import type { Daily_Box_Infor_VO } from "../../config/progress/Daily_Box_Infor_VO";
import { ClaimVO } from "../ClaimVO";
import { DailyProxy } from "./DailyProxy";

/** A chest for the points of the day. */
export class DailyBoxVO extends ClaimVO<Daily_Box_Infor_VO> {
    override get canGet(): boolean {
        return DailyProxy.instance.total >= this.baseInfo.need;
    }
}
