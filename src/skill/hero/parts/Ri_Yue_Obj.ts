import type { Skill_Run_Obj } from "../../Skill_Run_Obj";
import { Skill_Slide_Seq } from "../../Skill_Slide_Seq";

/** One of the two blades, which moves to the edge of the field. */
export class Ri_Yue_Obj extends Skill_Slide_Seq {
    constructor(private readonly pair: Skill_Run_Obj) {
        super();
    }

    initilize(x: number, y: number, edge: number, facing: number): void {
        this.show(this.pair.clip(), x, y, this.pair.layer.obj, facing);
        this.slideX(edge, Math.abs(edge - x) / 500);
    }

    override update(): void {
        super.update();
        if (!this.kill) this.pair.sweep(this.view, 150, this.pair.baseInfo.range);
    }
}
