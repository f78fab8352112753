import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { scatter } from "./parts/scatter";

/** Two seconds of fire over the field, then a hit that may set enemies ablaze. */
export class Skill145_Huo_Shao_Lian_Ying_Obj extends Skill_Run_Obj {
    private blaze!: BuffData;

    protected override overCreate(): void {
        this.setHit("SEQ_HIT_FIRE", "HIT_FIRE");
        const burn = this.caster.vo.curATK.v * this.getParam(2) * 0.01;
        this.blaze = new BuffData(Buff.ABLAZE, this.getParam(4), [burn, this.getParam(3)]);
        this.keep(new GapTimer()).startNow(0.1, 2, this.kindle, this.countHurt, this);
    }

    private kindle(): void {
        scatter(this.clip(), this.layer.obj);
        SoundManager.audio.play("SKILL_FIRE_OUT");
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (MathUtils.checkOdds(this.getParam(1))) target.buff.add(this.blaze);
    }
}
