import type { BaseRole } from "../../battle/role/BaseRole";
import { BattleVO } from "../../battle/vo/BattleVO";

const KEPT = ["DefPhy", "DefMag", "MISS", "BeiPhy", "BeiMag", "CritPhy", "CritMag", "RePhy", "ReMag", "ROF", "SPD"] as const;

/** A weaker copy of a unit, with the given shares of its full health and present attack; the rest as it is now, or as it came. */
export function copyUnit({ vo }: BaseRole, health: number, attack: number, from: "cur" | "base" = "cur"): BattleVO {
    const copy = new BattleVO(vo.baseInfo, vo.skinInfo.id);
    copy.setHP(health * vo.maxHP.v);
    copy.baseATK.setv(attack * vo.curATK.v);
    for (const name of KEPT) copy[`base${name}`].setv(vo[`${from}${name}`].v);
    copy.updateAll();
    return copy;
}
