import type { Good } from "../../config/ids/Good";
import { GoodProxy } from "./GoodProxy";
import { NeedUtils } from "./NeedUtils";
import type { NeedVO } from "./NeedVO";

/** Exchanges goods: pays and grants in one step. */
export function trade(price: NeedVO, id: Good, amount: number): boolean {
    if (!(price.amount > 0) || !NeedUtils.pay([price])) return false;
    GoodProxy.instance.addItem(id, amount, true);
    return true;
}
