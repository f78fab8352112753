/*
 * Works by listening, not by attacking: `execute` subscribes to the owner's skill releases, each
 * release adds parameter 0 to its magic critical multiplier, and `destroy` ends the subscription.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { RoleEvent } from "../../battle/role/RoleEvent";
import { Att } from "../../config/ids/Att";
import { AttUtils } from "../../model/hero/AttUtils";
import { ASkill } from "../ASkill";
import { showGain } from "./showGain";

/** Raises the magic critical multiplier with each skill released. */
export class Skill613_Fa_Shu_Kuang_Tu extends ASkill {
    override execute(): void {
        this.owner?.on(RoleEvent.DISPATCH_ACTIVE, this.onActive, this);
    }

    private onActive(_skill: ASkill, owner: BaseRole): void {
        const gain = this.getParam(0);
        owner.vo.extraBeiMag.add(gain);
        owner.vo.updateBeiMag();
        showGain(owner, AttUtils.format(Att.BEI_MAG, gain, "+"));
    }

    override destroy(): void {
        // Needs the same function and context as in `execute`; otherwise the listener would stay
        // on the owner.
        this.owner?.off(RoleEvent.DISPATCH_ACTIVE, this.onActive, this);
        super.destroy();
    }
}
