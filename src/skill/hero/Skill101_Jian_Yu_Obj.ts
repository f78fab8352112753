import { Skill_Seq_Obj } from "../Skill_Seq_Obj";

/** Arrows rain down in four waves. */
export class Skill101_Jian_Yu_Obj extends Skill_Seq_Obj {
    protected override overCreate(): void {
        this.scaleHurt(0.25);
        this.sound = "SKILL_ARROW";
        this.createSeq(null, this.layer.obj, [5, 10, 15, 20]);
    }
}
