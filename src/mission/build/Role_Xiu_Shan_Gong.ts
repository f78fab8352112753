/*
 * A worker who goes from building to building of his own camp. While standing he picks one at
 * random, walks to it if it is out of reach and then strikes, each stroke restoring some health.
 * After a stroke he goes on until the building is whole, then stands again and searches anew.
 */
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { BaseRole } from "../../battle/role/BaseRole";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { Unit } from "../../config/ids/Role";
import { ArrayUtils } from "../../core/utils/ArrayUtils";

/** A worker who mends buildings with his hammer and fights nobody. */
export class Role_Xiu_Shan_Gong extends BaseRole {
    constructor(
        camp: number,
        vo: BattleVO,
        /** Percent of the building's health repaired by each stroke. */
        private readonly hpPer: number,
    ) {
        super(camp, vo);
    }

    protected override updateStand(): void {
        this.searchTarget();
    }

    override searchTarget(): boolean {
        // Health is not considered. If an intact building is picked, it gets a stroke, and
        // handleAttackEnd then sends him back to searching.
        const builds = CampManager.instance.getList(this.camp).filter(role => !role.isDead && role.vo.unitType === Unit.BUILDING);
        if (!builds.length) return false;
        this._curTarget = ArrayUtils.randomOne(builds);
        this.goOn();
        return true;
    }

    protected override updateTrack(): void {
        const target = this._curTarget;
        // The building may have fallen on the way; standing makes him look for another.
        if (!target || !this.targetEnabled) {
            this.changeStatus(ConstRole.AI_STAND);
            return;
        }
        this.move.setTargetP(target.x, target.y);
        this.move.updateToPoint(false);
        if (this.isViewATK(target)) this.changeStatus(ConstRole.AI_ATTACK);
    }

    /**
     * Left empty on purpose of the role: whatever the base class does here does not happen for a
     * worker.
     */
    protected override handleSource(): void {}

    protected override confirmAttack(): void {
        const target = this._curTarget;
        // With hpPer at 5, a building of 400 maximum health regains 0.01 * 5 * 400 = 20.
        if (target && !target.isDead) target.setCure(0.01 * this.hpPer * target.vo.maxHP.v, false);
    }

    protected override handleAttackEnd(): void {
        // A worker who died during the stroke must not be given a new status.
        if (this.isDead) return;
        // This hpPer belongs to the building and is a fraction, 1 being full health, unlike the
        // worker's own hpPer, which is a percentage.
        if (this.targetEnabled && this._curTarget!.vo.hpPer < 1) this.goOn();
        else this.changeStatus(ConstRole.AI_STAND);
    }

    private goOn(): void {
        // Needs a target: both callers make sure of _curTarget first.
        this.changeStatus(this.isViewATK(this._curTarget!) ? ConstRole.AI_ATTACK : ConstRole.AI_TRACK, true);
    }
}
