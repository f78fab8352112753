import { Lang } from "../../config/Lang";
import type { UnionTaskInforVO } from "../../config/union/UnionTaskInforVO";
import { Ink } from "../../engine/inks";
import { GoalVO } from "../GoalVO";
import { ModelText } from "../ModelText";
import { Notice } from "../notify";

/** A daily task of the guild's members. */
export class UnionTaskVO extends GoalVO<UnionTaskInforVO> {
    /** The highest comes first: to be claimed, in progress, claimed. */
    get sortIndex(): number {
        if (this.hasGet) return 0;
        return this.isComplete ? 2 : 1;
    }

    protected override announce(): void {
        Notice.topText(Lang.getContent(ModelText.UNION_TASK_DONE) + this.baseInfo.des, Ink.good);
    }
}
