/*
 * Binds the shared claim list to HellGrowVO and saves it with writeClaims, whose text goes back
 * through readClaims; the start of a new game, where readClaims gets no text, is inherited.
 */
import type { Hell_Grow_Infor_VO } from "../../config/campaign/Hell_Grow_Infor_VO";
import type { ActivityInforVO } from "../../config/pay/ActivityInforVO";
import { readClaims, writeClaims } from "../ClaimVO";
import { AReward_Data_Handler } from "./AReward_Data_Handler";
import { HellGrowVO } from "./HellGrowVO";

/** The growth pass of the tower of hell. */
export class HellGrow_Data_Handler extends AReward_Data_Handler<Hell_Grow_Infor_VO, HellGrowVO> {
    constructor(baseInfo: ActivityInforVO) {
        super(baseInfo, HellGrowVO);
    }

    override get saveData(): string {
        return writeClaims(this.list);
    }

    override set loadData(text: string) {
        readClaims(this.list, text);
    }
}
