import type { PetGameVO } from "../../model/pet/PetGameVO";
import { BattleVO } from "./BattleVO";
import { fillBattleVO } from "./fillBattleVO";

/** The values of a pet on the field. */
export class BattlePetVO extends BattleVO {
    constructor(readonly petVO: PetGameVO) {
        super(petVO.roleInfo);
        fillBattleVO(this, petVO);
    }
}
