/*
 * Turns a confirmed order into goods in the player's save. The reward text is parsed and checked,
 * `hold` decides whether the order is new, `grant` books the price and adds the goods, and `apply`
 * sets what the kind of product unlocks. Only after the save has been awaited is the player told
 * and the request finished.
 */
import { Counter } from "../../../config/ids/Counter";
import { Good } from "../../../config/ids/Good";
import { ProductKind } from "../../../config/ids/Product";
import { DailyGoal } from "../../../config/ids/Progress";
import { ParseUtils } from "../../../config/ParseUtils";
import { EventManager } from "../../../core/EventManager";
import { EventName } from "../../../core/EventName";
import { ActivityProxy } from "../../../model/activity/ActivityProxy";
import { RewardUtils } from "../../../model/good/RewardUtils";
import { RewardVO } from "../../../model/good/RewardVO";
import { MarkProxy } from "../../../model/mark/MarkProxy";
import { Notice } from "../../../model/notify";
import { IndentProxy } from "../../../model/pay/IndentProxy";
import { DailyProxy } from "../../../model/task/DailyProxy";
import type { ReplyTo } from "../../api/Api";
import type { OrderRecord } from "../../api/goods";
import { isKnown } from "../../store/isKnown";
import { StoreProxy } from "../../store/StoreProxy";
import { TokenReq } from "../../TokenReq";

/** Completes a payment: grants the goods of the order and saves. */
export class Indent_Confirm_Req extends TokenReq<"indent_confirm", [order: OrderRecord]> {
    constructor() {
        super("indent_confirm", true);
    }

    send(orderId: string, retry = true): void {
        this.post(orderId, retry);
    }

    /** The server may deliver the same order until a save has arrived: `hold` keeps it from being granted twice. */
    override async decodeData({ content: order }: ReplyTo<"indent_confirm">): Promise<void> {
        // Read before the first await, because another `send` on this object may replace
        // `source_data` while this one is waiting.
        const id = this.source_data;
        const goods = order.reward ? ParseUtils.newGroupReward(order.reward) : [];
        // Must stay ahead of `hold`: an order dropped here is not marked as granted, so a later
        // delivery can still grant it.
        if (!(await isKnown(goods))) return this.drop("refused");
        const rewards = StoreProxy.instance.store.hold("order", id) ? this.grant(order, goods) : [];
        // Runs for an order that is already held too, since the server may repeat it until a save
        // arrives.
        await StoreProxy.instance.saveAwait();
        if (rewards.length) Notice.rewards(rewards);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        this.finish(order);
    }

    /**
     * Runs only for an order that `hold` has just accepted, as each call adds the price to the
     * totals again.
     */
    private grant(order: OrderRecord, goods: RewardVO[]): RewardVO[] {
        StoreProxy.instance.store.curPay.add(order.price);
        MarkProxy.instance.addValue(Counter.PAID, order.price);
        DailyProxy.instance.addProcss(DailyGoal.PAYMENT);
        // Every payment brings VIP experience worth twice its price: 30 gives 60.
        const rewards = RewardUtils.concatList(goods, [new RewardVO(Good.VIP_EXP, 2 * order.price)]);
        // Has to come before `addMulti`, because `apply` may double the amounts in place;
        // afterwards the player would see the doubled amounts but receive the single ones.
        this.apply(order, rewards);
        RewardUtils.addMulti(rewards, false);
        return rewards;
    }

    /**
     * Sets the flags or purchase marks for the kind of product. A type without a case changes
     * nothing here, and its goods are still added by `grant`.
     */
    private apply({ type, id, extra }: OrderRecord, rewards: RewardVO[]): void {
        const { store } = StoreProxy.instance;
        switch (type) {
            case ProductKind.MONTH_CARD:
                store.subMonth = Number(extra);
                store.monthValue.setv(1);
                break;
            case ProductKind.FOREVER_CARD:
                store.foreverValue.setv(1);
                break;
            case ProductKind.GROWTH_FUND:
                store.growValue.setv(1);
                break;
            case ProductKind.TOP_UP:
                // Once this counter is finished, top-ups bring the plain amounts. Until then each
                // one counts towards it and doubles the whole list, VIP experience included: a
                // price of 30 gives 60 and then 120.
                if (MarkProxy.instance.isFinish(Counter.DOUBLED_TOP_UPS)) break;
                MarkProxy.instance.addValue(Counter.DOUBLED_TOP_UPS);
                for (const reward of rewards) reward.amount *= 2;
                break;
            case ProductKind.LIMITED_PACK:
                IndentProxy.instance.cheap.setBuy(id);
                break;
            case ProductKind.NEWCOMER_OFFER:
                IndentProxy.instance.fresh.setBuy(id);
                break;
            case ProductKind.TIME_BOX:
                IndentProxy.instance.timebox.setBuy(id);
                break;
            case ProductKind.PARTY:
                ActivityProxy.instance.party.setBuy(id);
                break;
            case ProductKind.HELL_PASS:
                store.hellGrowValue.setv(1);
                break;
        }
    }
}
