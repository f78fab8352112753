/*
 * The weaker copy that a splitting keeper leaves on the field. It rolls for its skill at each
 * attack as the keeper does, and strikes the opposing heroes once more when it dies.
 */
import { MirrorRole } from "../../battle/role/MirrorRole";
import { TargetUtils } from "../../battle/target/TargetUtils";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { Unit } from "../../config/ids/Role";
import { MathUtils } from "../../core/utils/MathUtils";
import { flashRed, smite } from "./smite";

/** Chance at each attack, in percent. */
const SKILL_ODDS = 3;

/** A copy of an island's keeper; its death hurts every hero. */
export class Boss_Sheng_Ling_Dao_Mirror extends MirrorRole {
    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        this.bool.isPet = true;
    }

    protected override confirmAttack(): void {
        super.confirmAttack();
        if (MathUtils.checkOdds(SKILL_ODDS)) this.skill.dispatchActive();
    }

    override confirmDead(): void {
        super.confirmDead();
        flashRed("HIT_BREAK");
        // The loss is measured by each hero's own full health, so one with 2000 loses 100.
        for (const hero of TargetUtils.getType(this.targetCamp, Unit.HERO)) smite(hero, 0.05);
    }
}
