/*
 * Gives one and the same buff description to each unit that its camp has at that moment; units
 * that join later get nothing from this call.
 */
import { TargetUtils } from "../../battle/target/TargetUtils";
import { Buff } from "../../config/ids/Buff";
import { APetTalentSkill } from "../APetTalentSkill";
import { BuffData } from "../buff/BuffData";

/** Raises the rate of fire of its whole camp. */
export class Skill815_Fen_Ji extends APetTalentSkill {
    override execute(): void {
        const buff = new BuffData(Buff.RATE_OF_FIRE, this.getParam(1), [this.getParam(0)]);
        for (const unit of TargetUtils.getCamp(this.camp)) unit.buff.add(buff);
    }
}
