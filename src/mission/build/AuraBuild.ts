/*
 * Base for buildings that act on a whole area: executing puts the building into its attack status,
 * and the subclasses apply their effect in confirmAttack to the units that around finds.
 */
import { MissionBuild } from "../../battle/build/MissionBuild";
import { ConstRole } from "../../battle/ConstRole";
import type { BaseRole } from "../../battle/role/BaseRole";
import { TargetUtils } from "../../battle/target/TargetUtils";

const REACH = 300;

/** A building that affects all units around it. */
export abstract class AuraBuild extends MissionBuild {
    protected override executeFunc(): void {
        this.changeStatus(ConstRole.AI_ATTACK, true);
    }

    protected around(camp: number): BaseRole[] {
        return TargetUtils.ellipseCamp(camp, this.location, REACH);
    }
}
