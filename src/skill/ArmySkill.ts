import type { BaseRole } from "../battle/role/BaseRole";
import { callOut } from "../battle/role/callOut";
import { ASkill } from "./ASkill";

/** The skill of a troop. Subclasses call `handleExeEnd`, which shows its name, when it takes effect. */
export class ArmySkill extends ASkill {
    override handleExeEnd(): void {
        super.handleExeEnd();
        this.showName();
    }

    override showName(): void {
        if (this.owner) this.showNameOver(this.owner);
    }

    protected showNameOver({ x, y, height }: BaseRole): void {
        callOut(`ARMY_SKILL_NAME${this.baseInfo.id}_png`, x, y - height, this.layer.tip);
    }
}
