import type { DropInforVO } from "../../config/goods/DropInforVO";
import { Good } from "../../config/ids/Good";
import type { HonorGoal } from "../../config/ids/Progress";
import { GoodProxy } from "../good/GoodProxy";
import { GoodUtils } from "../good/GoodUtils";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { HonorProxy } from "../task/HonorProxy";
import type { FubenNumVO } from "./FubenNumVO";

/** Counts an entry and takes its price, if it has one. */
export function useEntry(dungeon: FubenNumVO): void {
    if (!dungeon.isFree) GoodProxy.instance.useItem(Good.INGOT, dungeon.enterPrice, true);
    dungeon.curNum.add(1);
}

/** Settles entries without a battle and gives what they bring; null when there are not so many, or they are too dear. */
export function sweep(dungeon: FubenNumVO, amount: number, drop: DropInforVO, honor: HonorGoal): RewardVO[] | null {
    if (amount > dungeon.leftEnterNum || amount <= 0 || !GoodUtils.checkUse(Good.INGOT, dungeon.countPrice(amount))) return null;
    dungeon.curNum.add(amount);
    HonorProxy.instance.addProcess(honor, null, amount);
    const rewards: RewardVO[] = [];
    for (let run = 0; run < amount; run++) RewardUtils.concatList(drop.countReward(), rewards);
    RewardUtils.addMulti(rewards, false);
    return rewards;
}
