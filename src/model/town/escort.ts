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
// What the lord does at the escort office: each deed pays, gives and counts in one step.

/** Vassals set out; false when no runs are left today or too few of them go. */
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

/** The team comes home at once, without anything; the run is used up. */
export function recallEscort(escort: EscortVO): boolean {
    if (!escort.isMoving) return false;
    escort.reset();
    SaveMark.instance.willSave = true;
    return true;
}

export const escortPrice = ({ baseInfo }: EscortVO): number => DefineData.ESCORT_SPEEDUP_NEED[baseInfo.level].v;

/** One that has arrived by itself costs nothing. */
export function hurryEscort(escort: EscortVO): boolean {
    if (!escort.isMoving || !GoodUtils.checkUse(Good.INGOT, escortPrice(escort))) return false;
    escort.time.setv(escort.baseInfo.needTime);
    return true;
}

/** What was lost on the road is missing from everything. Null when there is nothing to collect. */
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

/** Other transports take the place of those that are not under way. */
export function redrawEscorts(): boolean {
    const redraws = MarkProxy.instance.row(Counter.ESCORT_REFRESHES);
    if (redraws.isFinish || !GoodUtils.checkUse(Good.INGOT, DefineData.ESCORT_REFRESH_NEED.v)) return false;
    redraws.add();
    EscortProxy.instance.dailyRefresh();
    return true;
}
