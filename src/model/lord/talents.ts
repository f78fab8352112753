import { Good } from "../../config/ids/Good";
import { HonorGoal, TaskGoal } from "../../config/ids/Progress";
import { SaveMark } from "../../core/scene/SaveMark";
import { GoodUtils } from "../good/GoodUtils";
import { PackProxy } from "../option/PackProxy";
import { HonorProxy } from "../task/HonorProxy";
import { TaskProxy } from "../task/TaskProxy";
import { LordProxy } from "./LordProxy";
import type { TalentVO } from "./TalentVO";

/** Raises a talent for talent points; false when its requirements are not met. */
export function raiseTalent(vo: TalentVO): boolean {
    const { talent, curDot } = LordProxy.instance.vo;
    if (!talent.canUpgrade(vo)) return false;
    curDot.reduce(vo.needDot);
    vo.level.add(1);
    SaveMark.instance.willSave = true;
    HonorProxy.instance.addProcess(HonorGoal.TALENT);
    TaskProxy.instance.setFinish(TaskGoal.TALENT);
    return true;
}

/** Resets all talents and refunds their points; false without the item for it. */
export function resetTalents(): boolean {
    if (!GoodUtils.checkUse(Good.FORGET_SOUP, 1)) return false;
    const { level, curDot, talent } = LordProxy.instance.vo;
    curDot.setv(level.v);
    for (const learned of talent.list) learned.level.setv(0);
    PackProxy.instance.talent = [];
    return true;
}
