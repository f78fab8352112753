import { Lang } from "../../config/Lang";
import { Ink } from "../../engine/inks";
import { ActiveSkill } from "../ActiveSkill";
import type { Aim } from "../ASkill";
import { SkillText } from "../SkillText";

/** Every fourth use heals the hero. */
export class Skill163_Bao_Lue extends ActiveSkill {
    private count = 0;

    protected override release(aim: Aim): void {
        super.release(aim);
        this.count++;
        const { owner } = this;
        owner?.word.addPop(Lang.load(SkillText.CHARGED, null, this.count), Ink.good, 16);
        if (this.count < 4) return;
        this.count = 0;
        owner?.setCure(owner.vo.curHP.v * this.getParam(3) * 0.01);
    }
}
