/*
 * Raises the owner's health once in `initilize`, then answers normal hits by sending a percentage
 * of their value back to a living attacker as direct damage.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import type { HurtData } from "../../battle/vo/HurtData";
import { ArmySkill } from "../ArmySkill";

/** More health, and attackers take a share of their own damage. */
export class Skill208_Ren_Ti extends ArmySkill {
    override initilize(level: number, camp: number, owner: BaseRole): void {
        super.initilize(level, camp, owner);
        // A parameter of 20 turns a maximum of 1000 into 1200.
        owner.vo.setHP((owner.vo.maxHP.v * (100 + this.getParam(0))) / 100);
    }

    protected override confirmExe({ normal, owner: attacker, value }: HurtData): void {
        if (normal && attacker && !attacker.isDead) attacker.setDirectHurt(Math.ceil((this.getParam(1) * value.v) / 100));
    }
}
