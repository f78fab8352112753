import type { DropInforVO } from "../../config/goods/DropInforVO";
import { Good } from "../../config/ids/Good";
import { DailyGoal, type HonorGoal, TaskGoal } from "../../config/ids/Progress";
import { GoodProxy } from "../good/GoodProxy";
import { GoodUtils } from "../good/GoodUtils";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { DailyProxy } from "../task/DailyProxy";
import { HonorProxy } from "../task/HonorProxy";
import { TaskProxy } from "../task/TaskProxy";
import type { FubenNumVO } from "./FubenNumVO";
import type { SZQR_FubenVO } from "./SZQR_FubenVO";

/** Counts an entry and takes its price, if it has one. */
export function useEntry(dungeon: FubenNumVO, honor?: HonorGoal): void {
    if (!dungeon.isFree) GoodProxy.instance.useItem(Good.INGOT, dungeon.enterPrice, true);
    countEntry(dungeon, honor);
}

/** The same for entries without a price. */
export function countEntry({ curNum }: FubenNumVO, honor?: HonorGoal): void {
    curNum.add(1);
    if (honor) HonorProxy.instance.addProcess(honor);
}

export function enterQuiz(quiz: SZQR_FubenVO): void {
    countEntry(quiz);
    DailyProxy.instance.addProcss(DailyGoal.QUIZ);
    TaskProxy.instance.setFinish(TaskGoal.QUIZ);
}

/** Grants the rewards of entries without battles; null with too few entries left, or when the player cannot pay. */
export function sweep(dungeon: FubenNumVO, amount: number, drop: DropInforVO, honor: HonorGoal): RewardVO[] | null {
    if (amount > dungeon.leftEnterNum || amount <= 0 || !GoodUtils.checkUse(Good.INGOT, dungeon.countPrice(amount))) return null;
    dungeon.curNum.add(amount);
    HonorProxy.instance.addProcess(honor, null, amount);
    const rewards = RewardUtils.collect(amount, () => drop.countReward());
    RewardUtils.addMulti(rewards, false);
    return rewards;
}
