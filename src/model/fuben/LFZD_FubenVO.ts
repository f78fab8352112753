/*
 * Replaces the fixed price of an entry by a list from extraArg, which is walked through as the
 * day's paid entries are used up.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { Lfzd_Infor_VO } from "../../config/campaign/Lfzd_Infor_VO";
import type { DropInforVO } from "../../config/goods/DropInforVO";
import { Privilege } from "../../config/ids/Privilege";
import { row } from "../../config/row";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { VipProxy } from "../pay/VipProxy";
import { FubenNumVO } from "./FubenNumVO";

/** The dungeon whose entries become more expensive. */
export class LFZD_FubenVO extends FubenNumVO {
    private readonly prices: number[] = ArrayUtils.stringToNumArr(this.baseInfo.extraArg);

    override get maxEnterNum(): number {
        return super.maxEnterNum + VipProxy.instance.getParam(Privilege.BLC_AND_LFZD_ENTRIES);
    }

    override get enterPrice(): number {
        // The first paid entry takes index 0: with 2 free entries and 4 used, index 2 is read.
        return this.isFree ? 0 : ArrayUtils.loadValue(this.curNum.v - this.freeNum, this.prices);
    }

    override get dropInfo(): DropInforVO {
        // Argument 2, the price in FubenNumVO, is the drop row here.
        return row("drop", this.baseInfo.getArg(2));
    }

    get list(): Lfzd_Infor_VO[] {
        return ConfigGame.instance.dict.fuben_lfzd;
    }
}
