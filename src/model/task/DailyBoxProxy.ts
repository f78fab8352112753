/*
 * Holds the chests that are reached by the points of DailyProxy and starts them anew with each
 * daily refresh.
 */
import type { Daily_Box_Infor_VO } from "../../config/progress/Daily_Box_Infor_VO";
import { once, single } from "../../engine/single";
import { AClaimHolder } from "../AClaimHolder";
import { DailyBoxVO } from "./DailyBoxVO";

/** The chests for the points of the day. */
export class DailyBoxProxy extends AClaimHolder<Daily_Box_Infor_VO, DailyBoxVO> {
    static get instance(): DailyBoxProxy {
        return single(DailyBoxProxy);
    }

    protected override readonly untouched = "";

    constructor() {
        super(DailyBoxVO);
        once(DailyBoxProxy);
    }

    dailyRefresh(): void {
        this.startNew();
    }

    /**
     * A chest that needs 60 points counts here from a total of 60 on, until it is claimed.
     */
    get hasDot(): boolean {
        return this.list.some(box => box.canGet && !box.hasGet);
    }

    get hasGetOne(): boolean {
        return this.list.some(box => box.hasGet);
    }
}
