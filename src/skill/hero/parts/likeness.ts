import type { BaseRole } from "../../../battle/role/BaseRole";
import { BattleVO } from "../../../battle/vo/BattleVO";
import type { RoleInforVO } from "../../../config/hero/RoleInforVO";
import type { Role } from "../../../config/ids/Role";

/** The stats of a summoned unit: a share of the caster's health, the given attack, and the caster's speed. */
export function likeness(maker: BaseRole, healthPercent: number, attack: number, role: RoleInforVO | Role, skinID = 0): BattleVO {
    const vo = new BattleVO(role, skinID);
    vo.setHP(maker.vo.maxHP.v * healthPercent * 0.01);
    vo.baseATK.setv(attack);
    vo.baseSPD.setv(maker.vo.curSPD.v);
    vo.updateAll();
    return vo;
}
