import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { DailyGoal, HonorGoal, SevenGoal, TaskGoal, UnionGoal } from "../../config/ids/Progress";
import { SaveMark } from "../../core/scene/SaveMark";
import { GoodUtils } from "../good/GoodUtils";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import { MarkProxy } from "../mark/MarkProxy";
import { DailyProxy } from "../task/DailyProxy";
import { HonorProxy } from "../task/HonorProxy";
import { SevenProxy } from "../task/SevenProxy";
import { TaskProxy } from "../task/TaskProxy";
import { UnionTaskProxy } from "../union/UnionTaskProxy";
import { EscortProxy } from "./EscortProxy";
import type { EscortVO } from "./EscortVO";
// The player's actions at the escort office. Each pays, grants and counts in one synchronous step.

/** Starts an escort; false without escorts left today or with too few vassals. */
export function sendEscort(escort: EscortVO, team: number[]): boolean {
    const runs = MarkProxy.instance.row(Counter.ESCORTS);
    if (runs.isFinish || escort.status.v > 0 || team.length < escort.baseInfo.teamNum) return false;
    runs.add();
    escort.teamArr = team;
    escort.status.setv(1);
    SaveMark.instance.willSave = true;
    DailyProxy.instance.addProcss(DailyGoal.ESCORT);
    HonorProxy.instance.addProcess(HonorGoal.ESCORT);
    TaskProxy.instance.setFinish(TaskGoal.ESCORT);
    UnionTaskProxy.instance.addProcess(UnionGoal.ESCORT);
    if (escort.baseInfo.level >= 2) SevenProxy.instance.addProcess(SevenGoal.GOOD_ESCORT);
    return true;
}

/** Cancels an escort without a reward; it still counts for today. */
export function recallEscort(escort: EscortVO): boolean {
    if (!escort.isMoving) return false;
    escort.reset();
    SaveMark.instance.willSave = true;
    return true;
}

export const escortPrice = ({ baseInfo }: EscortVO): number => DefineData.ESCORT_SPEEDUP_NEED[baseInfo.level].v;

/** Finishes an escort at once; does nothing, and is free, if it has already arrived. */
export function hurryEscort(escort: EscortVO): boolean {
    if (!escort.isMoving || !GoodUtils.checkUse(Good.INGOT, escortPrice(escort))) return false;
    escort.time.setv(escort.baseInfo.needTime);
    return true;
}

/** Grants the rewards, all reduced by the losses on the road. Null when there is nothing to collect. */
export function endEscort(escort: EscortVO): RewardVO[] | null {
    if (escort.status.v !== 1 || !escort.isArrive) return null;
    const kept = Math.ceil(100 - escort.reducePer);
    escort.status.setv(2);
    escort.time.setv(0);
    escort.teamArr = [];
    escort.affair = [];
    const rewards = escort.baseInfo.dropInfo.countReward();
    for (const reward of rewards) reward.amount = Math.max(1, Math.ceil((reward.amount * kept) / 100));
    RewardUtils.addMulti(rewards, false);
    return rewards;
}

/** Pays for new transports in all places that have not started. */
export function redrawEscorts(): boolean {
    const redraws = MarkProxy.instance.row(Counter.ESCORT_REFRESHES);
    if (redraws.isFinish || !GoodUtils.checkUse(Good.INGOT, DefineData.ESCORT_REFRESH_NEED.v)) return false;
    redraws.add();
    EscortProxy.instance.dailyRefresh();
    return true;
}
