/*
 * Holds what other units and managers ask about a unit, and leaves the behaviour to subclasses.
 * Position lives in one point that the setters change in place, while size comes from the view. A
 * status set through `curStatus` also refreshes the flag that `searchable` reads, so a direct
 * write to `_status` would leave that flag stale.
 */
import { EventEmitter, Point, type PointData } from "pixi.js";
import type { BattleLayer } from "../../core/BattleLayer";
import { MathUtils } from "../../core/utils/MathUtils";
import { Random } from "../../engine/Random";
import type { BuffController } from "../../skill/buff/BuffController";
import { BuffEffect } from "../../skill/buff/BuffEffect";
import { BattleManager } from "../BattleManager";
import { ConstRole, type RoleStatus } from "../ConstRole";
import { CampManager } from "../manager/CampManager";
import type { BattleVO } from "../vo/BattleVO";
import type { BaseRole } from "./BaseRole";
import type { BaseRoleView } from "./BaseRoleView";
import type { BoolController } from "./BoolController";
import type { RoleEvents } from "./RoleEvent";

/** The current state of a unit: camp, position, status and target. */
export abstract class ARole extends EventEmitter<RoleEvents> {
    /**
     * `searchable` and `isFreeze` read these two, so a subclass has to fill them before either is
     * asked.
     */
    abstract readonly bool: BoolController;
    abstract readonly buff: BuffController;
    isDead = false;
    /** To be removed from the field. */
    kill = false;
    protected readonly _location = new Point();
    /**
     * Set by the subclass after this constructor; until then width, height, `centerY` and
     * `resetForward` cannot be used.
     */
    protected _view!: BaseRoleView;
    protected _status: RoleStatus | "" = "";
    protected _curTarget: BaseRole | null = null;
    /** Its current status makes it untargetable. */
    private hidden = true;

    constructor(
        private _camp: number,
        protected readonly _vo: BattleVO,
    ) {
        super();
    }

    /**
     * A far unit reaches in a circle, a near one in a box half as high as it is wide. With reach
     * 100 and a target 80 across and 60 down, the far unit reaches it (distance 100), the near one
     * does not (60 > 50).
     */
    isViewATK(other: ARole): boolean {
        const reach = this._vo.curRange.v;
        const dx = other.x - this.x;
        const dy = other.y - this.y;
        if (this._vo.skinInfo.isFar) return dx * dx + dy * dy <= reach * reach;
        return Math.abs(dx) <= reach && Math.abs(dy) <= reach / 2;
    }

    dispatchRoleEvent<Name extends keyof RoleEvents>(name: Name, data: RoleEvents[Name][0] = null as RoleEvents[Name][0]): void {
        // Listeners get the data first and the unit second.
        (this as EventEmitter).emit(name, data, this);
    }

    resetForward(): void {
        this._view.scale = this._camp === ConstRole.CAMP_FRIEND ? 1 : -1;
    }

    get camp(): number {
        return this._camp;
    }
    /**
     * The constructor fills the field directly, so only a later change of side calls `handleTurn`,
     * and it does so after the new camp is in place.
     */
    set camp(camp: number) {
        this._camp = camp;
        CampManager.instance.handleTurn();
    }

    get targetCamp(): number {
        // Whatever is not `CAMP_FRIEND` has the friends as its target.
        return this._camp === ConstRole.CAMP_FRIEND ? ConstRole.CAMP_ENEMY : ConstRole.CAMP_FRIEND;
    }

    get vo(): BattleVO {
        return this._vo;
    }

    get view(): BaseRoleView {
        return this._view;
    }

    get layer(): BattleLayer {
        return BattleManager.instance.layer;
    }

    get curStatus(): RoleStatus | "" {
        return this._status;
    }
    set curStatus(status: RoleStatus | "") {
        this._status = status;
        // No status yet counts as hidden, so a new unit cannot be found before its first status.
        this.hidden = status === "" || ConstRole.STATUS_NO_SEARCH.includes(status);
    }

    get curTarget(): BaseRole | null {
        return this._curTarget;
    }
    set curTarget(target: BaseRole | null) {
        this._curTarget = target;
    }

    /** Whether there is a target that still fights. */
    get targetEnabled(): boolean {
        return this._curTarget !== null && !this._curTarget.isDeadKill;
    }

    get searchable(): boolean {
        return !this.hidden && !this.isDead && !this.kill && this.bool.isActive;
    }

    get isDeadKill(): boolean {
        return this.kill || this.isDead;
    }

    get isFreeze(): boolean {
        // A dead unit never counts as frozen, even while the effect is still on it.
        return !this.isDead && this.buff.hasEffect(BuffEffect.RIGOR);
    }

    get x(): number {
        return this._location.x;
    }
    set x(x: number) {
        this._location.x = x;
    }

    get y(): number {
        return this._location.y;
    }
    set y(y: number) {
        this._location.y = y;
    }

    /** The live point, which changes as the unit moves: copy it to keep it. */
    get location(): Point {
        return this._location;
    }
    set location(point: PointData) {
        // Copies the coordinates, so the caller may go on using its own point and holders of the
        // live point still see the move.
        this._location.copyFrom(point);
    }

    setLocation(x: number, y: number): void {
        this._location.set(x, y);
    }

    get width(): number {
        return this._view.width;
    }

    get height(): number {
        return this._view.height;
    }

    get centerY(): number {
        return this.y - this.height / 2;
    }

    /** A random offset from the feet at which a hit effect shows. */
    get bodyX(): number {
        return Random.next() * (this.width / 2) * MathUtils.randomDir();
    }

    get bodyY(): number {
        // Negative is up from the feet. With height 80 and a random number from 0 to 1 the result
        // lies between -20 and -60, the middle half of the body.
        return -(Random.next() * (this.height / 2) + this.height / 4);
    }
}
