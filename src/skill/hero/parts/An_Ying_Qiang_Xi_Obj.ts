import { EffectManager } from "../../../ui/effects/EffectManager";
import { Skill_Move_Seq } from "../../Skill_Move_Seq";
import type { Skill_Run_Obj } from "../../Skill_Run_Obj";

/** A shadow that follows its target; no hit if that is gone on arrival. */
export class An_Ying_Qiang_Xi_Obj extends Skill_Move_Seq {
    constructor(private readonly raid: Skill_Run_Obj) {
        super();
    }

    protected override handleArrive(): void {
        super.handleArrive();
        const { raid, target } = this;
        if (!target) return;
        if (target.searchable) raid.confirmHurt(target);
        EffectManager.addMovieClip(raid.clip("hit"), target.x, target.centerY, raid.layer.front);
    }
}
