/*
 * A boss that reacts to skills in two ways: a pet skill event may burn units of the other camp,
 * and a skill that hits it may leave a copy on the field.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { BaseRole } from "../../battle/role/BaseRole";
import { RoleEvent } from "../../battle/role/RoleEvent";
import { TargetUtils } from "../../battle/target/TargetUtils";
import type { BattleVO } from "../../battle/vo/BattleVO";
import type { HurtData } from "../../battle/vo/HurtData";
import { MathUtils } from "../../core/utils/MathUtils";
import { copyUnit } from "./copyUnit";
import { flashRed, smite } from "./smite";

/** Multiple of the full health: kills at once. */
const DEADLY = 10;

/** The phoenix: pet skills make it burn random units to death, and skills that hit it create copies. */
export class Bossyj_Zhuque extends BaseRole {
    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        this.on(RoleEvent.DISPATCH_PET_ACTIVE, this.burn, this);
    }

    private burn(): void {
        // Each unit, not only heroes, gets its own roll of 10 percent, so out of 20 units about
        // two burn, and sometimes none.
        const found = TargetUtils.getCamp(this.targetCamp).filter(() => MathUtils.checkOdds(10));
        for (const unit of found) smite(unit, DEADLY);
        if (found.length) flashRed("SKILL_KILL");
    }

    override setHurt(packet: HurtData): void {
        super.setHurt(packet);
        // Checked after the damage is applied, so a hit that kills the boss leaves no copy. Normal
        // attacks never do, and other hits do in 40 percent of cases.
        if (this.isDeadKill || packet.normal || !MathUtils.checkOdds(40)) return;
        const { rect } = BattleManager.instance;
        // Takes a tenth of the full health, not of what is left, so a wounded boss makes copies as
        // strong as a healthy one does.
        const vo = copyUnit(this, 0.1, 0.4);
        RoleFactory.createMirror(this.camp, vo, MathUtils.randRectX(rect), MathUtils.randRectY(rect), ConstRole.AI_STAND, 0);
    }

    override destroy(): void {
        this.off(RoleEvent.DISPATCH_PET_ACTIVE, this.burn, this);
        super.destroy();
    }
}
