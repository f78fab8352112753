/*
 * Keeps a stationary unit whose hit points ignore the size of a hit. setHurt shows the hit, then
 * either stops at a normal one or sets the hit points to zero and lets checkDead end the unit; the
 * end of the death clip sets kill.
 */
import { ConstRole } from "../ConstRole";
import { BaseRole } from "../role/BaseRole";
import { Role_Huo_She_View } from "../role/Role_Huo_She_View";
import type { BattleVO } from "../vo/BattleVO";
import type { HurtData } from "../vo/HurtData";

/** A snake of fire: blows do it nothing, a skill ends it at once. */
export class Role222_Huo_She extends BaseRole {
    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        this.bool.standby = true;
        this.buff.disabled = true;
        this.move.disabled = true;
    }

    protected override createView(): void {
        this._view = new Role_Huo_She_View();
    }

    protected override overAniComplete(): void {
        if (this._status === ConstRole.AI_ATTACK) this.handleAttackEnd();
        else if (this._status === ConstRole.AI_DEAD) this.kill = true;
    }

    override setHurt(packet: HurtData): void {
        if (this.isDeadKill || packet.owner?.camp === this.camp) return;
        this.showHit(packet);
        if (packet.normal) return;
        // The packet's value is not read: a skill worth 1 ends it even at full hit points.
        this._vo.curHP.setv(0);
        this.checkDead();
    }

    /**
     * Empty, so damage counted through this method takes nothing off.
     */
    override countHurt(): void {}
}
