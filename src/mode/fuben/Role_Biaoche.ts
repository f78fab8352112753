/*
 * A unit that drives to a fixed point and removes itself on arrival. Its owner sets the end point
 * first and then the path status, which makes each status update move the cart.
 */
import { Point } from "pixi.js";
import { ConstRole } from "../../battle/ConstRole";
import { BaseRole } from "../../battle/role/BaseRole";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";

/** A treasure cart, which only wants to get through. */
export class Role_Biaoche extends BaseRole {
    private readonly end = new Point();

    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        this.bool.attackable = false;
    }

    /**
     * Call this before the path status is set, since the point starts at 0, 0.
     */
    setEndP(x: number, y: number): void {
        this.end.set(x, y);
    }

    protected override overUpdateStatus(): void {
        super.overUpdateStatus();
        if (this._status === ConstRole.AI_TD_PATH) this.updatePath();
    }

    /** Drives on after it was stopped. */
    protected override updateStand(): void {
        this.changeStatus(ConstRole.AI_TD_PATH);
    }

    protected updatePath(): void {
        this.move.setTargetP(this.end.x, this.end.y);
        this.move.updateToPoint(false);
        if (!this.move.isArrived) return;
        // Reports the arrival as one point of hurt, with the cart's camp and id; the cart then
        // ends its own life below.
        EventManager.dispatchEvent(EventName.TD_ARRIVED, { camp: this.camp, hurtValue: 1, id: this.vo.baseInfo.id });
        this.vo.curHP.setv(0);
        this.kill = true;
    }
}
