import type { BaseRole } from "../battle/role/BaseRole";
import { BattleVO } from "../battle/vo/BattleVO";

/** A copy with shares of a unit's full health and current attack, and its speed; the other stats are the defaults. */
export function weakCopy({ vo }: BaseRole, health: number, attack: number): BattleVO {
    const copy = new BattleVO(vo.baseInfo, vo.skinInfo.id);
    copy.setHP(health * vo.maxHP.v);
    copy.baseATK.setv(attack * vo.curATK.v);
    copy.baseSPD.setv(vo.curSPD.v);
    copy.updateAll();
    return copy;
}
