/*
 * Keeps a hero on one spot and lets him attack from there. setBorn stores the spot and puts him
 * into the stand status, in which he looks for a target whenever he is able to attack; a found
 * target switches him to the attack status. While he lives, each update ends with him back on his
 * spot.
 */
import { Point } from "pixi.js";
import { ConstRole } from "../../battle/ConstRole";
import type { ARole } from "../../battle/role/ARole";
import { BaseRole } from "../../battle/role/BaseRole";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import type { Battle_Hero_FJZ_VO } from "./Battle_Hero_FJZ_VO";
import type { FjzGoodVO } from "./FjzGoodVO";

const SLOTS = 3;

/** A hero on a stand, who strikes whoever comes into reach. */
export class TD_Hero extends BaseRole {
    /** Slots for silks; the windows show no more than five. */
    static readonly MOST_SILKS = 5;
    readonly numSilk = new snum(SLOTS);
    readonly silkList: FjzGoodVO[] = [];
    private readonly born = new Point();

    constructor(readonly heroStat: Battle_Hero_FJZ_VO) {
        super(ConstRole.CAMP_FRIEND, heroStat);
        this.bool.standby = true;
        this.move.disabled = true;
    }

    setBorn(x: number, y: number): void {
        this.born.set(x, y);
        this.setLocation(x, y);
        this.changeStatus(ConstRole.AI_STAND);
    }

    override update(): void {
        super.update();
        // Undoes whatever the base update did to his position. A dead hero is left where he is.
        if (!this.isDead) this.location = this.born;
    }

    protected override updateStand(): void {
        if (this.bool.attackable) this.searchTarget();
    }

    override searchTarget(): boolean {
        // A failed search leaves the status alone, so he goes on standing and searches again at a
        // later update.
        this._curTarget = TargetUtils.searchNear(this);
        if (this._curTarget) this.changeStatus(ConstRole.AI_ATTACK);
        return this._curTarget !== null;
    }

    override isViewATK(target: ARole): boolean {
        // The range is read at each call, so a changed curRange counts at once.
        return MathUtils.inCircle(target.location, this._location, this._vo.curRange.v);
    }

    /** Does not return home, as heroes on stands never move. */
    override checkNoTarget(): void {}
}
