/*
 * Reduces a battle role to a mere target that stands, takes hits and dies. Moving, buffs and
 * attacking are switched off at creation, and the overrides narrow what other battle code can do
 * to him.
 */
import { ConstRole, type RoleStatus } from "../battle/ConstRole";
import { BaseRole } from "../battle/role/BaseRole";
import type { BattleVO } from "../battle/vo/BattleVO";

/** An old man who never moves or attacks, and loses one health point by any hit. */
export class Role_Elder extends BaseRole {
    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        this.move.disabled = true;
        this.buff.disabled = true;
        this.bool.attackable = false;
    }

    /**
     * Other statuses are dropped even with `force`, so an order meant for the whole camp does not
     * make him act.
     */
    override changeStatus(status: RoleStatus, repeat = false, force = false): void {
        if (status === ConstRole.AI_STAND || status === ConstRole.AI_DEAD) super.changeStatus(status, repeat, force);
    }

    /**
     * Empty on purpose of the rule that lost points stay lost: a cure has no effect.
     */
    override setCure(): void {}

    /**
     * Takes no damage value, so a strong hit and a weak one both turn 10 into 9.
     */
    override countHurt(): void {
        this._vo.changeHP(-1, true);
        this.checkDead();
    }

    override setDirectHurt(): void {
        if (this.isDeadKill) return;
        this.countHurt();
        this.view.hurtEffect.start();
    }
}
