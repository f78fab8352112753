import { APaidItem } from "../../login/pay/APaidItem";
import type { PayRewardVO } from "../../model/activity/PayRewardVO";

/** A step of what was paid. */
export class PayRewardItem extends APaidItem<PayRewardVO> {
    constructor() {
        super("PAY_REWARD_ITEM", 4, 9, 76, 0.78);
    }
}
