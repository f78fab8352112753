import { SoundManager } from "../../core/sound/SoundManager";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { Xuan_Fu_Obj } from "./parts/Xuan_Fu_Obj";

/** Puts an exploding mark on each enemy in the area. */
export class Skill702_Xuan_Fu_Obj extends Skill_Run_Obj {
    protected override overCreate(): void {
        this.setHit("SEQ_HIT_GOLD", "HIT_PUNCH");
        for (const target of this.collectTargets()) this.keep(new Xuan_Fu_Obj(target, this.hurtData));
        SoundManager.audio.play("SKILL_YIN_QIANG_JI");
    }
}
