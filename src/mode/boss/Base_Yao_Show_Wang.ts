/*
 * Puts the boss in the enemy camp with a view of its own, and clears `isHurtPer` once the base
 * constructor has run.
 */
import { ConstRole } from "../../battle/ConstRole";
import { BaseRole } from "../../battle/role/BaseRole";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { Yao_Show_Wang_View } from "./Yao_Show_Wang_View";

/** A boss of the whole server, or its copy. */
export class Base_Yao_Show_Wang extends BaseRole {
    constructor(vo: BattleVO) {
        super(ConstRole.CAMP_ENEMY, vo);
        this.bool.isHurtPer = false;
    }

    protected override createView(): void {
        this._view = new Yao_Show_Wang_View();
    }
}
