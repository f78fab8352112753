import type { CombineInforVO } from "../../config/goods/CombineInforVO";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Good } from "../../config/ids/Good";
import { Npc } from "../../config/ids/Npc";
import { DailyGoal, SevenGoal, TaskGoal } from "../../config/ids/Progress";
import type { Shop_Pack_Infor_VO } from "../../config/town/Shop_Pack_Infor_VO";
import { GoodProxy } from "../good/GoodProxy";
import { GoodUtils } from "../good/GoodUtils";
import { NeedUtils } from "../good/NeedUtils";
import { NeedVO } from "../good/NeedVO";
import { trade } from "../good/trade";
import { LordProxy } from "../lord/LordProxy";
import type { NpcVO } from "../lord/NpcVO";
import { DailyProxy } from "../task/DailyProxy";
import { SevenProxy } from "../task/SevenProxy";
import { TaskProxy } from "../task/TaskProxy";
import type { DivineShopVO } from "./DivineShopVO";
import { EscortProxy } from "./EscortProxy";
// Purchases, crafting and presents in the streets. Each function pays, grants and counts in one synchronous step.

/** Buys an offer of the diviner's shop, each only once. */
export function buyForOmens({ baseInfo, canGet, status }: DivineShopVO): boolean {
    const { price, rewardVO } = baseInfo;
    if (!canGet || !trade(new NeedVO(Good.OMEN, price), rewardVO.id, rewardVO.amount)) return false;
    status.setv(1);
    return true;
}

/** Buys battle items, which also raises the shopkeeper's affection. */
export function buyPack({ goodInfo, price }: Shop_Pack_Infor_VO, amount: number): boolean {
    const cost = amount * price.amount;
    if (!trade(new NeedVO(price.id, cost), goodInfo.id, amount)) return false;
    LordProxy.instance.vo.npc.getVO(Npc.SHOP)?.value.add(cost);
    DailyProxy.instance.addProcss(DailyGoal.SHOP);
    TaskProxy.instance.setFinish(TaskGoal.SHOP);
    return true;
}

/** Crafts up to `limit` goods, as far as the materials allow; returns how many. */
export function craft({ id, needList }: CombineInforVO, limit: number): number {
    if (NeedUtils.isLack(needList)) return 0;
    const { instance: bag } = GoodProxy;
    const count = Math.min(limit, ...needList.map(need => Math.floor(bag.getNum(need.id) / need.amount)));
    for (const need of needList) bag.useItem(need.id, count * need.amount, false);
    bag.addItem(id, count, true);
    DailyProxy.instance.addProcss(DailyGoal.CRAFT);
    return count;
}

/** Gives a present to an NPC. */
export function present(npc: NpcVO, gift: GoodInforVO): boolean {
    if (!GoodUtils.checkUse(gift.id, 1)) return false;
    npc.value.add(gift.favour);
    SevenProxy.instance.addProcess(SevenGoal.NPC_FAVOUR, gift.favour);
    if (npc.baseInfo.id === Npc.ESCORT) EscortProxy.instance.updateOpen();
    return true;
}
