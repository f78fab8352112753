import { SoundManager } from "../../core/sound/SoundManager";
import { BuffData } from "../buff/BuffData";
import { OddSkill } from "../OddSkill";

/** Poisons its target. */
export class Skill224_Du_Ye extends OddSkill {
    protected override confirmExe(): void {
        const { foe } = this;
        if (!foe || foe.buff.isExist(214)) return;
        foe.buff.add(new BuffData(214, this.getParam(2), [Math.ceil((this.getParam(1) * foe.vo.curHP.v) / 100)]));
        SoundManager.audio.play("SKILL_FAN");
    }
}
