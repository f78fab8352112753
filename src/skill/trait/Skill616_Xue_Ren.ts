import { ASkill } from "../ASkill";

/** Drinks from its blade. */
export class Skill616_Xue_Ren extends ASkill {
    protected override confirmExe(): void {
        this.owner?.setCure(this.owner.vo.curATK.v * this.getParam(0) * 0.01);
    }
}
