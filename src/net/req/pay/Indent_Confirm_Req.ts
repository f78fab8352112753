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
import type { Reply } from "../../BaseReq";
import { StoreProxy } from "../../store/StoreProxy";
import { TokenReq } from "../../TokenReq";

export interface OrderRecord {
    price: number;
    reward?: string;
    type: number;
    /** The product. */
    id: number;
    /** For a month card: when it ends. */
    extra?: number;
}

const VIP_EXP = 1008;
const PAID = 19;
const DOUBLED = 18;
const PAY_TASK = 15;

/** Ends every payment: what the order brought is granted and saved. */
export class Indent_Confirm_Req extends TokenReq<[order: OrderRecord]> {
    constructor() {
        super("indent_confirm", true);
    }

    send(orderId: string, retry = true): void {
        this.post(orderId, retry);
    }

    /** Until a save has arrived, the server answers the same order again: that grants nothing more. */
    override async decodeData({ content: order }: Reply<OrderRecord>): Promise<void> {
        const { granted } = IndentProxy.instance;
        const orderId = this.source_data as string;
        const rewards = granted.has(orderId) ? [] : this.grant(order);
        granted.add(orderId);
        await StoreProxy.instance.saveAwait();
        if (rewards.length) Notice.rewards(rewards);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        this.finish(order);
    }

    private grant(order: OrderRecord): RewardVO[] {
        StoreProxy.instance.store.curPay.add(order.price);
        MarkProxy.instance.addValue(PAID, order.price);
        DailyProxy.instance.addProcss(PAY_TASK);
        const rewards = [new RewardVO(VIP_EXP, 2 * order.price)];
        if (order.reward) RewardUtils.concatList(ParseUtils.newGroupReward(order.reward), rewards);
        this.apply(order, rewards);
        RewardUtils.addMulti(rewards, false);
        return rewards;
    }

    private apply({ type, id, extra }: OrderRecord, rewards: RewardVO[]): void {
        const { store } = StoreProxy.instance;
        switch (type) {
            case 1:
                store.subMonth = Number(extra);
                store.monthValue.setv(1);
                break;
            case 2:
                store.foreverValue.setv(1);
                break;
            case 3:
                store.growValue.setv(1);
                break;
            case 4:
                if (MarkProxy.instance.isFinish(DOUBLED)) break;
                MarkProxy.instance.addValue(DOUBLED);
                for (const reward of rewards) reward.amount *= 2;
                break;
            case 5:
                IndentProxy.instance.cheap.setBuy(id);
                break;
            case 10:
                IndentProxy.instance.fresh.setBuy(id);
                break;
            case 11:
                IndentProxy.instance.timebox.changeNext();
                break;
            case 12:
                ActivityProxy.instance.party.setBuy(id);
                break;
            case 13:
                store.hellGrowValue.setv(1);
                break;
        }
    }
}
