/*
 * Acts only once the caster's current target is dead. Either camp then gets a timed attack buff,
 * but the stores are filled only for the friendly camp.
 */
import { ConstRole } from "../../battle/ConstRole";
import { GatherManager } from "../../battle/gather/GatherManager";
import { Buff } from "../../config/ids/Buff";
import { ArmySkill } from "../ArmySkill";
import { BuffData } from "../buff/BuffData";

/** Killing a unit yields wood and ore, and raises the attack. */
export class Skill203_Lue_Duo extends ArmySkill {
    protected override confirmExe(): void {
        const { caster } = this;
        if (!caster.curTarget?.isDead) return;
        if (this.camp === ConstRole.CAMP_FRIEND) {
            const { wood, mine } = GatherManager.instance;
            for (const store of [wood, mine]) store.add(this.getParam(0));
            this.showName();
        }
        // The time comes from parameter 2 and the strength from parameter 1, not in the order of
        // the row.
        caster.buff.add(new BuffData(Buff.ATTACK, this.getParam(2), [this.getParam(1)]));
    }
}
