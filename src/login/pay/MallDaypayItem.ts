import type { MallDaypayVO } from "../../model/pay/MallDaypayVO";
import { APaidItem } from "./APaidItem";

/** A gift and the money that opens it. */
export class MallDaypayItem extends APaidItem<MallDaypayVO> {
    constructor() {
        super("MALL_DAYPAY_ITEM", 3, 8, 74, 0.8);
    }
}
