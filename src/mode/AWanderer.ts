/*
 * Keeps a unit to three states: standing, patrolling and dead. The constructor picks a random
 * target, `updatePatrol` walks there, and `handleArrive` makes the unit pause, unless a subclass
 * decides otherwise.
 */
import { BattleManager } from "../battle/BattleManager";
import { ConstRole, type RoleStatus } from "../battle/ConstRole";
import { BaseRole } from "../battle/role/BaseRole";
import type { BattleVO } from "../battle/vo/BattleVO";
import { MathUtils } from "../core/utils/MathUtils";

/** A unit to be hunted: it walks to random places with pauses and never attacks. */
export abstract class AWanderer extends BaseRole {
    constructor(vo: BattleVO) {
        super(ConstRole.CAMP_ENEMY, vo);
        const { rect } = BattleManager.instance;
        this.move.patrol = rect.clone();
        this.move.setTargetP(MathUtils.randRectX(rect), MathUtils.randRectY(rect));
    }

    /**
     * Requests for other states, such as idling or cheering after a win, are dropped, and a dead
     * unit accepts none at all.
     */
    override changeStatus(status: RoleStatus): void {
        if (this.isDead || this._status === ConstRole.AI_DEAD) return;
        if (status === ConstRole.AI_DEAD || status === ConstRole.AI_STAND || status === ConstRole.AI_PATROL) this.overConfirmStatus(status);
    }

    protected override changeStand(): void {
        // The length of the pause is drawn anew each time; when it is over, the inherited
        // `standTimeout` decides what follows.
        this._standTimer.start(MathUtils.randomIntWithMax(1, 4), this.standTimeout, this);
    }

    protected override overUpdateStatus(): void {
        if (this._status === ConstRole.AI_STAND) this._standTimer.update();
        else if (this._status === ConstRole.AI_PATROL) this.updatePatrol();
    }

    protected override updatePatrol(): void {
        this.move.updateToPoint(true);
        if (this.move.isArrived) this.handleArrive();
    }

    /** Called when it has reached its destination. */
    protected handleArrive(): void {
        this.changeStatus(ConstRole.AI_STAND);
    }
}
