/*
 * Answers a hit from a living ranged unit that is not yet the current target: the caster switches
 * to it, moves beside it, heals itself and strikes.
 */
import { ConstRole } from "../../battle/ConstRole";
import type { HurtData } from "../../battle/vo/HurtData";
import { MathUtils } from "../../core/utils/MathUtils";
import { ArmySkill } from "../ArmySkill";

/** When hit by a ranged unit, it may jump to that unit and attack it. */
export class Skill207_Tu_Xi extends ArmySkill {
    protected override confirmExe({ owner: shooter }: HurtData): void {
        const { caster, hit } = this;
        if (!shooter || shooter.isDead || !shooter.vo.skinInfo.isFar || shooter === caster.curTarget) return;
        if (!MathUtils.checkOdds(this.getParam(0)) || !caster.searchable || caster.isFreeze) return;
        caster.curTarget = shooter;
        // Sideways by the shooter's own width, in a random direction.
        caster.setLocation(shooter.x + MathUtils.randomDir() * shooter.width, shooter.y + 1);
        caster.changeStatus(ConstRole.AI_ATTACK, true);
        const attack = caster.vo.curATK.v;
        // Cure and hit are percentages of the same attack value: with 150 attack, 20 and 80
        // percent give 30 and 120.
        caster.setCure((this.getParam(2) * attack) / 100);
        hit.value.setv((this.getParam(1) * attack) / 100);
        shooter.setHurt(hit);
        this.handleExeEnd();
    }
}
