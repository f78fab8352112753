/*
 * Running the skill only subscribes to the caster's event; the odds are rolled anew in the handler
 * at each release.
 */
import { RoleEvent } from "../../battle/role/RoleEvent";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { Unit } from "../../config/ids/Role";
import { MathUtils } from "../../core/utils/MathUtils";
import { AGrailSkill } from "../AGrailSkill";

/** Each skill that the hero releases may heal all heroes of his camp. */
export class Skill420_Miao_Shou extends AGrailSkill {
    override execute(): void {
        // Unsubscribing first keeps a repeated run from healing twice per release.
        this.stopListening();
        this.caster.on(RoleEvent.DISPATCH_ACTIVE, this.onActive, this);
    }

    private onActive(): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        const heroes = TargetUtils.getType(this.camp, Unit.HERO);
        if (!heroes.length) return;
        // The heal is a share of each hero's own maximum plus a flat amount: 5 percent of 1000
        // plus 20 gives 70.
        for (const hero of heroes) hero.setCure((this.getParam(1) * hero.vo.maxHP.v) / 100 + this.getParam(2));
        this.showName();
    }

    private stopListening(): void {
        this.owner?.off(RoleEvent.DISPATCH_ACTIVE, this.onActive, this);
    }

    override destroy(): void {
        super.destroy();
        this.stopListening();
    }
}
