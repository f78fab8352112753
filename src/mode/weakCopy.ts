import type { BaseRole } from "../battle/role/BaseRole";
import { BattleVO } from "../battle/vo/BattleVO";

/** A copy of a unit with the given shares of its full health and present attack; it is as quick, and plain in all else. */
export function weakCopy({ vo }: BaseRole, health: number, attack: number): BattleVO {
    const copy = new BattleVO(vo.baseInfo, vo.skinInfo.id);
    copy.setHP(health * vo.maxHP.v);
    copy.baseATK.setv(attack * vo.curATK.v);
    copy.baseSPD.setv(vo.curSPD.v);
    copy.updateAll();
    return copy;
}
