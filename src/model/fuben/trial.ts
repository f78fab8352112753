import { Good } from "../../config/ids/Good";
import { DailyGoal, TaskGoal, UnionGoal } from "../../config/ids/Progress";
import { row } from "../../config/row";
import { GoodUtils } from "../good/GoodUtils";
import { RewardUtils } from "../good/RewardUtils";
import { RewardVO } from "../good/RewardVO";
import { DailyProxy } from "../task/DailyProxy";
import { TaskProxy } from "../task/TaskProxy";
import { WantedProxy } from "../town/WantedProxy";
import { UnionTaskProxy } from "../union/UnionTaskProxy";
import type { DJT_FubenVO } from "./DJT_FubenVO";

// The player's actions in the heroes' challenge. Each pays, grants and counts in one synchronous step.

/** Draws new challengers; false without refreshes left or when the player cannot pay. */
export function callChallengers(trial: DJT_FubenVO): boolean {
    if (trial.leftResetNum <= 0 || !GoodUtils.checkUse(Good.INGOT, trial.resetPrice)) return false;
    trial.cur_reset.add(1);
    trial.refreshList();
    return true;
}

export function countChallenges(amount: number): void {
    DailyProxy.instance.addProcss(DailyGoal.HERO_TRIAL, amount);
    TaskProxy.instance.setFinish(TaskGoal.HERO_TRIAL);
    UnionTaskProxy.instance.addProcess(UnionGoal.HERO_TRIAL, amount);
}

/** Sweeps all remaining challengers. */
export function beatChallengers({ freeList }: DJT_FubenVO): RewardVO[] {
    countChallenges(freeList.length);
    const rewards = WantedProxy.instance.checkDJT(freeList.length);
    for (const { status, baseInfo } of freeList) {
        status.setv(1);
        rewards.push(new RewardVO(row("hero", baseInfo.roleID).token.id, baseInfo.randNum));
    }
    RewardUtils.addMulti(rewards, false);
    return rewards;
}
