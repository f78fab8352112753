/*
 * Moves the fan one step, then sweeps around its new place, as high as the skill's range.
 */
import { Skill_Move_Seq } from "../../Skill_Move_Seq";
import type { Skill_Run_Obj } from "../../Skill_Run_Obj";

/** A fan that sails over the field. */
export class You_Ying_Shan_Obj extends Skill_Move_Seq {
    constructor(private readonly set: Skill_Run_Obj) {
        super();
    }

    override update(): void {
        super.update();
        this.set.sweep(this.view, 120, this.set.baseInfo.range);
    }
}
