import type { PointData } from "pixi.js";
import { SkillUtils } from "../battle/factory/SkillUtils";
import type { BaseRole } from "../battle/role/BaseRole";
import { Skill_Hurt_Obj } from "./Skill_Hurt_Obj";
import { TargetHolder } from "./TargetHolder";

/** An effect whose pieces do the work: it ends with the last of them. */
export class Skill_Run_Obj extends Skill_Hurt_Obj {
    /** Whom its pieces have hit. */
    protected readonly holder = new TargetHolder();
    private readonly met: BaseRole[] = [];

    /** A piece runs through here: hits who was not hit yet. The list is good until the next one. */
    sweep(place: PointData, width: number, height: number, holder = this.holder): readonly BaseRole[] {
        const { met } = this;
        SkillUtils.rectTargets(this.skill, place, width, height, met);
        let count = 0;
        for (const unit of met) if (!holder.isExist(unit)) met[count++] = unit;
        met.length = count;
        for (const unit of met) {
            holder.add(unit);
            this.confirmHurt(unit);
        }
        return met;
    }

    override update(): void {
        super.update();
        if (!this.hasPieces) this.setKill();
    }
}
