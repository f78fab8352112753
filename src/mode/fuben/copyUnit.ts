import type { BaseRole } from "../../battle/role/BaseRole";
import { BattleVO } from "../../battle/vo/BattleVO";

const KEPT = ["DefPhy", "DefMag", "MISS", "BeiPhy", "BeiMag", "CritPhy", "CritMag", "RePhy", "ReMag", "ROF", "SPD"] as const;

/** A copy with shares of a unit's full health and current attack; the other stats are its current or its base ones. */
export function copyUnit({ vo }: BaseRole, health: number, attack: number, from: "cur" | "base" = "cur"): BattleVO {
    const copy = new BattleVO(vo.baseInfo, vo.skinInfo.id);
    copy.setHP(health * vo.maxHP.v);
    copy.baseATK.setv(attack * vo.curATK.v);
    for (const name of KEPT) copy[`base${name}`].setv(vo[`${from}${name}`].v);
    copy.updateAll();
    return copy;
}
