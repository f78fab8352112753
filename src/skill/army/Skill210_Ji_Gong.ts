/*
 * Counts calls while the caster has no rate-of-fire buff and grants that buff when the count is
 * full.
 */
import { Buff } from "../../config/ids/Buff";
import { ArmySkill } from "../ArmySkill";
import { BuffData } from "../buff/BuffData";

/** After a number of attacks it attacks faster for a while. */
export class Skill210_Ji_Gong extends ArmySkill {
    private blows = 0;

    protected override confirmExe(): void {
        const { buff } = this.caster;
        if (buff.isExist(Buff.RATE_OF_FIRE)) return;
        // With a parameter of 4, four calls count up and the fifth grants the buff.
        if (this.blows < this.getParam(0)) {
            this.blows++;
            return;
        }
        this.blows = 0;
        buff.add(new BuffData(Buff.RATE_OF_FIRE, 5, [this.getParam(1)]));
        this.handleExeEnd();
    }
}
