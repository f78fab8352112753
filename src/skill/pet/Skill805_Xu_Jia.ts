/*
 * Checks the damage type and the critical flag before rolling the odds, then gives the owner a
 * buff.
 */
import type { HurtData } from "../../battle/vo/HurtData";
import { Buff } from "../../config/ids/Buff";
import { Harm } from "../../config/ids/Harm";
import { APetTalentSkill } from "../APetTalentSkill";
import { BuffData } from "../buff/BuffData";

/** A physical critical hit may raise its physical defence. */
export class Skill805_Xu_Jia extends APetTalentSkill {
    /**
     * Typed as number, not as the constant, so that a subclass can set another type.
     */
    protected readonly type: number = Harm.PHYSICAL;
    protected readonly buffID: Buff = Buff.PHYSICAL_DEFENCE;

    override execute(packet: HurtData): void {
        if (packet.type.v === this.type && packet.isCrit && this.succeeds())
            this.owner?.buff.add(new BuffData(this.buffID, 3, [this.getParam(1)]));
    }
}
