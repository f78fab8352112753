import type { ActivityInforVO } from "../../config/pay/ActivityInforVO";
import type { PayRewardInforVO } from "../../config/pay/PayRewardInforVO";
import { snum } from "../../core/snum";
import { readRecords, writeValues } from "../records";
import { AReward_Data_Handler } from "./AReward_Data_Handler";
import { PayRewardVO } from "./PayRewardVO";

/** The rewards for money paid while the activity lasts. */
export class PayReward_Data_Handler extends AReward_Data_Handler<PayRewardInforVO, PayRewardVO> {
    /** The amount paid, as last received from the server. */
    readonly curNum = new snum();

    constructor(baseInfo: ActivityInforVO) {
        super(baseInfo, PayRewardVO);
    }

    override get saveData(): string {
        return writeValues(this.list, "status");
    }

    override set loadData(text: string) {
        for (const [id, status] of readRecords(text)) this.getVO(id)?.status.setv(status);
    }
}
