import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { BuffData } from "../buff/BuffData";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { scatter } from "./parts/scatter";

/** Two seconds of rain, then a hit; afterwards each of the hero's attacks heals him. */
export class Skill156_Ming_Jing_Zhi_Shui_Obj extends Skill_Run_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_BLUE", "HIT_BREAK");
        this.keep(new GapTimer()).startNow(0.1, 2, this.rain, this.wash, this);
        SoundManager.audio.play("SKILL_MING_JING_ZHI_SHUI");
    }

    private rain(): void {
        scatter(this.clip("main"), this.layer.front);
    }

    private wash(): void {
        this.countHurt();
        const cure = Math.ceil(this.hurtData.value.v * this.getParam(1) * 0.01);
        this.owner?.buff.add(new BuffData(Buff.HEAL_BY_ATTACK, this.getParam(2), [cure]));
    }
}
