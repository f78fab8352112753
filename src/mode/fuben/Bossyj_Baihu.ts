/*
 * A boss that answers pet skills with a roar. It listens to an event on itself from construction
 * until destroy.
 */
import { BaseRole } from "../../battle/role/BaseRole";
import { RoleEvent } from "../../battle/role/RoleEvent";
import { TargetUtils } from "../../battle/target/TargetUtils";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { Unit } from "../../config/ids/Role";
import { MathUtils } from "../../core/utils/MathUtils";
import { flashRed, smite } from "./smite";

/** The tiger, whose roar may hurt every hero. */
export class Bossyj_Baihu extends BaseRole {
    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        this.on(RoleEvent.DISPATCH_PET_ACTIVE, this.roar, this);
    }

    private roar(): void {
        // One roll decides for the whole roar: in three of four cases nobody is hurt, otherwise
        // each hero found loses 15 percent of full health.
        if (!MathUtils.checkOdds(25)) return;
        const heroes = TargetUtils.getType(this.targetCamp, Unit.HERO);
        for (const hero of heroes) smite(hero, 0.15);
        if (heroes.length) flashRed("HIT_BREAK");
    }

    override destroy(): void {
        // Must name the same event, method and context as the subscription in the constructor.
        this.off(RoleEvent.DISPATCH_PET_ACTIVE, this.roar, this);
        super.destroy();
    }
}
