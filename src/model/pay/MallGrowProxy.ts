/*
 * Ties the fund's steps to the shared claim holder; unlike the daily payment gifts, it defines no
 * daily reset here.
 */
import type { MallGrowInforVO } from "../../config/pay/MallGrowInforVO";
import { once, single } from "../../engine/single";
import { AClaimHolder } from "../AClaimHolder";
import { MallGrowVO } from "./MallGrowVO";

/** The growth fund, which pays for every area won. */
export class MallGrowProxy extends AClaimHolder<MallGrowInforVO, MallGrowVO> {
    static get instance(): MallGrowProxy {
        return single(MallGrowProxy);
    }

    constructor() {
        super(MallGrowVO);
        once(MallGrowProxy);
    }
}
