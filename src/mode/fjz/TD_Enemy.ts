/*
 * Moves an enemy from point to point until the end of its path, where it reports its arrival with
 * its attack value and the town's id and takes itself out. A hit can pull it off the path: the
 * attacker becomes the target, and checkTarget chooses between attack and pursuit until the target
 * no longer counts, which leads back to the path. The index of the next point survives such a
 * fight, so the walk resumes towards the same point. A path has to be set before the first update
 * in path status.
 */
import type { PointData } from "pixi.js";
import { ConstRole } from "../../battle/ConstRole";
import { BaseRole } from "../../battle/role/BaseRole";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { Unit } from "../../config/ids/Role";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { MathUtils } from "../../core/utils/MathUtils";
import type { Arrival } from "./Fjz_Town_Handler";

/** Percent of the enemies that fight back at all, and their chance to do so against heroes. */
const BRAVE = 75;
const AGAINST_HEROES = 4;

/** Walks along a path to a town, and only fights its attackers. */
export class TD_Enemy extends BaseRole {
    /**
     * Rolled once per unit, so one that does not fight back stays that way for its whole life.
     */
    private readonly fightsBack = MathUtils.checkOdds(BRAVE);
    private path: readonly PointData[] = [];
    private next = 0;

    constructor(
        vo: BattleVO,
        private readonly townID: number,
    ) {
        super(ConstRole.CAMP_ENEMY, vo);
        // Standing is just a pause: the timer advances in updateStand and then sends the unit back
        // to its path.
        this._standTimer.start(1, this.changeToPath, this);
    }

    setPath(points: readonly PointData[]): void {
        this.path = points;
        // The unit is put on point 0 and heads for point 1, so a path needs at least two points.
        this.next = 1;
        this.location = points[0];
        this.changeToPath();
    }

    changeToPath(): void {
        this._curTarget = null;
        this.changeStatus(ConstRole.AI_TD_PATH);
    }

    protected override overUpdateStatus(): void {
        super.overUpdateStatus();
        if (this._status === ConstRole.AI_TD_PATH) this.updatePath();
    }

    updatePath(): void {
        const { x, y } = this.path[this.next];
        this.move.setTargetP(x, y);
        this.move.updateToPoint(false);
        // The index rises only on arrival at a point. With 3 points it goes from 1 to 2 to 3, and
        // 3 equals the length, so the last point has been reached.
        if (this.move.isArrived && ++this.next >= this.path.length) this.arrive();
    }

    /** Removes the unit without a death. */
    private arrive(): void {
        const arrival: Arrival = { camp: this.camp, hurtValue: this._vo.curATK.v, id: this.townID };
        this._vo.curHP.setv(0);
        this.kill = true;
        EventManager.dispatchEvent(EventName.TD_ARRIVED, arrival);
    }

    protected override updateStand(): void {
        this._standTimer.update();
    }

    protected override handleSource(attacker: BaseRole): void {
        if (this._status !== ConstRole.AI_TD_PATH || !this.fightsBack) return;
        // Rolled anew at each hit by a hero. Together with the first roll, about 3 percent of such
        // hits are answered: 0.75 * 0.04 = 0.03.
        if (attacker.vo.unitType === Unit.HERO && !MathUtils.checkOdds(AGAINST_HEROES)) return;
        this._curTarget = attacker;
        this.checkTarget();
    }

    protected override handleAttackEnd(): void {
        if (!this.isDead) this.checkTarget();
    }

    /** Attacks or follows its target; without one it continues on its path. */
    checkTarget(): void {
        if (!this.targetEnabled) this.changeToPath();
        else this.changeStatus(this.isViewATK(this._curTarget!) ? ConstRole.AI_ATTACK : ConstRole.AI_TRACK, true);
    }

    override checkNoTarget(): void {
        this.changeToPath();
    }
}
