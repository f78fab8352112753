import { RoleEvent } from "../../battle/role/RoleEvent";
import { BattleHeroVO } from "../../battle/vo/BattleHeroVO";
import { snum } from "../../core/snum";

/** Share of the hero's base health and attack added by each level. */
const GROWTH = 0.2;

/** The values of a hero on a stand, who can be raised during the battle. */
export class Battle_Hero_FJZ_VO extends BattleHeroVO {
    readonly level = new snum();

    /** Also restores full health. */
    levelup(): void {
        this.level.add(1);
        const factor = 1 + GROWTH * this.level.v;
        this.setHP(this.heroVO.hp.v * factor);
        this.baseATK.setv(this.heroVO.attack.v * factor);
        this.updateATK();
        this.owner?.dispatchRoleEvent(RoleEvent.UPDATE_HP);
    }
}
