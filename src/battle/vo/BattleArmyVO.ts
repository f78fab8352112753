import type { ArmyGameVO } from "../../model/army/ArmyGameVO";
import { BattleVO } from "./BattleVO";
import { fillBattleVO } from "./fillBattleVO";

/** The values of a soldier of a hero's troop. */
export class BattleArmyVO extends BattleVO {
    constructor(readonly armyVO: ArmyGameVO) {
        super(armyVO.baseInfo);
        fillBattleVO(this, armyVO);
    }
}
