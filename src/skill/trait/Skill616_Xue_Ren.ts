/*
 * Heals by a percentage of the owner's current attack: 200 at 10 gives 20.
 */
import { ASkill } from "../ASkill";

/** Attacks heal the owner. */
export class Skill616_Xue_Ren extends ASkill {
    protected override confirmExe(): void {
        this.owner?.setCure(this.owner.vo.curATK.v * this.getParam(0) * 0.01);
    }
}
