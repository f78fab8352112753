/*
 * Makes a fixed tower fire one bullet at its current target and up to two more at other enemies
 * nearby. dispatchFarATK chooses the targets, and dispatchBullet launches a bullet for one of them
 * and fills in its damage. The constructor turns movement and buffs off.
 */
import { Location } from "../../core/scene/Location";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BattleManager } from "../BattleManager";
import { BulletManager } from "../bullet/BulletManager";
import { ConstRole } from "../ConstRole";
import { BaseRole } from "../role/BaseRole";
import { TargetUtils } from "../target/TargetUtils";
import type { BattleVO } from "../vo/BattleVO";

/** Additional shots, at other enemies than its target. */
const MORE = 2;

/** A sentry tower that shoots at several enemies at once. */
export class Role136_Shao_Ta extends BaseRole {
    private readonly others: BaseRole[] = [];

    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        this.bool.standby = true;
        this.buff.disabled = true;
        this.move.disabled = true;
        // Doubles the value in the object that was handed in, so a second tower built on the same
        // one would double it again.
        if (BattleManager.location === Location.DUEL) vo.curRange.setv(2 * vo.curRange.v);
    }

    protected override dispatchFarATK(): void {
        const target = this._curTarget!;
        this.dispatchBullet(target);
        const others = TargetUtils.circleCamp(this.targetCamp, this.location, this._vo.skinInfo.range, this.others);
        // The main target has already been shot at and must not be drawn again. With four others
        // left two are hit, with one left just that one.
        ArrayUtils.remove(target, others);
        for (let left = Math.min(MORE, others.length); left > 0; left--) this.dispatchBullet(ArrayUtils.randomOne(others, true));
    }

    protected dispatchBullet(target: BaseRole): void {
        const x = this.x + (this._view.scale * this.width) / 2;
        const bullet = BulletManager.instance.create(this._vo.bulletInfo!, target, x, this.y - 68);
        if (!bullet) return;
        // The damage goes in after create, because a bullet from the pool comes back with its hurt
        // data reset. It is counted separately for each bullet.
        bullet.hurtData.owner = this;
        bullet.hurtData.value.setv(this.countAttackValue());
    }

    protected override overAniComplete(): void {
        if (this._status === ConstRole.AI_ATTACK) this.handleAttackEnd();
        else if (this._status === ConstRole.AI_DEAD) this.kill = true;
    }

    protected override changeAttack(): void {}
}
