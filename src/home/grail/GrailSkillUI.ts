/*
 * Shows the skill as it will be after the next step, with the cost of getting there. The step
 * counts the skill's own level, not the grail's, and GrailStepPanel raises it in the same way.
 */
import type { Skill_Grail_Infor_VO } from "../../config/hero/Skill_Grail_Infor_VO";
import { Good } from "../../config/ids/Good";
import { row } from "../../config/row";
import type { snum } from "../../core/snum";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import type { GrailVO } from "../../model/grail/GrailVO";
import { StepUI } from "../StepUI";

/** The skill at its next level, and what that takes. */
export class GrailSkillUI extends StepUI<GrailVO> {
    declare readonly txtName: Label;
    declare readonly txtDes: Label;

    constructor() {
        super("GRAIL_SKILL_UI");
        this.addSlots(243, { count: 1, x: 134, gap: 0 }, { good: Good.INSIGHT_STONE, x: 246 });
        tapOnce(this.btnOK);
    }

    get step(): snum {
        return this.vo.skillVO.level;
    }

    protected get nextStep(): Skill_Grail_Infor_VO | null {
        if (this.vo.isSkillMaxLevel) return null;
        // Rows are keyed by the level to be reached: from level 0 the cost is in row 1. The check
        // above keeps the lookup from going past the last level.
        return row("skill_grail", this.step.v + 1);
    }

    override refresh(): void {
        super.refresh();
        const { baseInfo } = this.vo.skillVO;
        const next = this.step.v + 1;
        // Without a further step both labels are hidden, though their texts are still written for
        // level + 1.
        this.txtName.visible = this.txtDes.visible = !!this.info;
        this.txtName.text = `Lv${next}${baseInfo.name}`;
        this.txtDes.textFlow = baseInfo.replaceDes(next, Ink.good);
    }
}
