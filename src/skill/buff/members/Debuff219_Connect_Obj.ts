/*
 * Each linked unit's buff listens for hurt events on the other units and passes a share of that
 * damage to its own bearer.
 */
import type { BaseRole } from "../../../battle/role/BaseRole";
import { RoleEvent } from "../../../battle/role/RoleEvent";
import type { HurtData } from "../../../battle/vo/HurtData";
import { BuffObj } from "../BuffObj";

/** Linked units: a share of the damage to one of them also hits the others. */
export class Debuff219_Connect_Obj extends BuffObj {
    private others: BaseRole[] = [];

    protected override startBuff(): void {
        // The bearer is left out, so its own hurt event does not hurt it again.
        this.others = (this.param[1] as readonly BaseRole[]).filter(unit => unit !== this._target);
        for (const unit of this.others) unit.on(RoleEvent.HURT, this.onHurt, this);
    }

    private onHurt(packet: HurtData, unit: BaseRole): void {
        // The unit that was hit must still have this buff, or the link no longer counts.
        if (unit.buff.isExist(this.baseInfo.id)) this._target.setDirectHurt(this.percent(0, packet.value.v));
    }

    protected override stopBuff(): void {
        super.stopBuff();
        this.letGo();
    }

    private letGo(): void {
        for (const unit of this.others) unit.off(RoleEvent.HURT, this.onHurt, this);
        this.others = [];
    }

    override destroy(): void {
        super.destroy();
        this.letGo();
    }
}
