import { PetProxy } from "../../model/pet/PetProxy";
import { ConstRole } from "../ConstRole";
import type { BaseRole } from "./BaseRole";

/** Flags: what a unit is and what it may do. */
export class BoolController {
    /** It can be targeted. */
    isActive = true;
    /** Summoned by a skill. */
    isCall = false;
    isPet: boolean;
    isMirror = false;
    /** Dead, and raised for the other side already. */
    isTransfer = false;
    /** Effects that take a percentage of its health work on it. */
    isHurtPer = true;
    /** Its present blow is a critical one. */
    isCrit = false;
    /** It keeps its place and strikes only whom it reaches. */
    standby = false;
    attackable = true;

    constructor(private owner: BaseRole | null) {
        this.isPet = owner ? PetProxy.instance.getInfo(owner.vo.baseInfo.id) !== null : false;
    }

    get isAttacking(): boolean {
        return this.owner?.curStatus === ConstRole.AI_ATTACK;
    }

    destroy(): void {
        this.owner = null;
    }
}
