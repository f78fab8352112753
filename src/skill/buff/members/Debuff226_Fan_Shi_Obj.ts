/*
 * Listens for the bearer's released skills and turns a share of their damage, set by parameter 0,
 * on the bearer.
 */
import { RoleEvent } from "../../../battle/role/RoleEvent";
import type { ASkill } from "../../ASkill";
import { BuffObj } from "../BuffObj";

/** Each skill that the unit releases hurts the unit itself. */
export class Debuff226_Fan_Shi_Obj extends BuffObj {
    protected override startBuff(): void {
        this._target.on(RoleEvent.DISPATCH_ACTIVE, this.onActive, this);
    }

    private onActive(skill: ASkill): void {
        const { hurtData } = skill;
        // Skills without hurt data are skipped; the others keep their damage type and noDef
        // setting for the recoil.
        if (hurtData) this._target.countHurt(this.percent(0, skill.getHurtValue()), hurtData.type.v, hurtData.noDef);
    }

    protected override stopBuff(): void {
        super.stopBuff();
        this.letGo();
    }

    private letGo(): void {
        // Needs the same handler and context as the on call to match it.
        this._target.off(RoleEvent.DISPATCH_ACTIVE, this.onActive, this);
    }

    override destroy(): void {
        super.destroy();
        this.letGo();
    }
}
