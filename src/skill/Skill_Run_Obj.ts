import type { PointData } from "pixi.js";
import { SkillUtils } from "../battle/factory/SkillUtils";
import type { BaseRole } from "../battle/role/BaseRole";
import { Skill_Hurt_Obj } from "./Skill_Hurt_Obj";
import { TargetHolder } from "./TargetHolder";

/** An effect that consists of pieces and ends with the last of them. */
export class Skill_Run_Obj extends Skill_Hurt_Obj {
    /** Units already hit by its pieces. */
    protected readonly holder = new TargetHolder();
    private readonly met: BaseRole[] = [];

    /** Hits all units in the rectangle that were not hit yet, and returns them in a list that the next call reuses. */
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
