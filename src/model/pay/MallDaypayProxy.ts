/*
 * Ties the daily payment gifts to the shared claim holder and resets them at each daily refresh.
 */
import type { MallDaypayInforVO } from "../../config/pay/MallDaypayInforVO";
import { once, single } from "../../engine/single";
import { AClaimHolder } from "../AClaimHolder";
import { MallDaypayVO } from "./MallDaypayVO";

/** The gifts for the money paid in a day. */
export class MallDaypayProxy extends AClaimHolder<MallDaypayInforVO, MallDaypayVO> {
    static get instance(): MallDaypayProxy {
        return single(MallDaypayProxy);
    }

    constructor() {
        super(MallDaypayVO);
        once(MallDaypayProxy);
    }

    /**
     * A new day gets the same reset as a new game.
     */
    dailyRefresh(): void {
        this.startNew();
    }
}
