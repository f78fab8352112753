/*
 * Links the guild's shop to its daily tasks: handleBuy reports one step to UnionTaskProxy, which
 * drops it outside a guild.
 */
import { UnionGoal } from "../../config/ids/Progress";
import type { UnionShopInforVO } from "../../config/union/UnionShopInforVO";
import { OfferVO } from "../OfferVO";
import { UnionTaskProxy } from "./UnionTaskProxy";

/** An offer of the guild's shop. */
export class UnionShopVO extends OfferVO<UnionShopInforVO> {
    override handleBuy(): void {
        UnionTaskProxy.instance.addProcess(UnionGoal.SHOP);
    }
}
