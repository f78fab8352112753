/*
 * Each strike restores a percentage of maximum health: with parameter 1 at 5, a unit of 200
 * regains 10.
 */
import { Unit } from "../../config/ids/Role";
import { AuraBuild } from "./AuraBuild";

/** Heals the enemy's people, not their buildings. */
export class Build_Hui_Xue_Ta extends AuraBuild {
    protected override confirmAttack(): void {
        for (const role of this.around(this.camp))
            if (role.vo.unitType !== Unit.BUILDING) role.setCure(0.01 * this.getParam(1) * role.vo.maxHP.v);
    }
}
