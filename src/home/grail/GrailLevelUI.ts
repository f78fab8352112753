/*
 * Shows what raising a grail by one level costs and how likely it is to succeed. The current level
 * is the `step` that the page's panel raises, and the row of this grail's id supplies the limit,
 * rate and needs.
 */
import type { Grail_Level_Infor_VO } from "../../config/goods/Grail_Level_Infor_VO";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import type { snum } from "../../core/snum";
import type { Label } from "../../engine/Label";
import type { GrailVO } from "../../model/grail/GrailVO";
import { type Step, StepUI } from "../StepUI";
import { GrailText } from "./GrailText";

export class GrailLevelUI extends StepUI<GrailVO> {
    declare readonly txtLevel: Label;

    constructor() {
        super("GRAIL_LEVEL_UI");
        this.addSlots(183, { count: 2, x: 83, gap: 112 }, { good: Good.LEVEL_STONE, x: 307 });
    }

    get levelInfo(): Grail_Level_Infor_VO {
        return row("grail_level", this.vo.baseInfo.id);
    }

    get step(): snum {
        return this.vo.level;
    }

    protected get nextStep(): Step | null {
        const { levelInfo, step } = this;
        // Rate and needs are looked up by the current level, not the one aimed at. With a maximum
        // of 10, level 9 reads entry 9 and level 10 gives null, meaning no further step.
        return step.v < levelInfo.maxLevel ? { rate: levelInfo.getRate(step.v), needList: levelInfo.getNeeds(step.v) } : null;
    }

    override refresh(): void {
        super.refresh();
        this.txtLevel.text = Lang.load(GrailText.LEVEL, null, `${this.step.v}/${this.levelInfo.maxLevel}`);
    }
}
