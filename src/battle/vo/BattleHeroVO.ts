import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { BattleVO } from "./BattleVO";
import { fillBattleVO } from "./fillBattleVO";

/** The values of a hero on the field. */
export class BattleHeroVO extends BattleVO {
    constructor(readonly heroVO: HeroGameVO) {
        super(heroVO.roleInfo, heroVO.skinID);
        fillBattleVO(this, heroVO, heroVO.mana.v);
    }
}
