import type { Rectangle } from "pixi.js";
import type { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { BattleManager } from "../BattleManager";
import type { RoleStatus } from "../ConstRole";
import { RoleEvent } from "../role/RoleEvent";
import type { BattleVO } from "../vo/BattleVO";
import { RoleFactory } from "./RoleFactory";

/** Bonuses for stat blocks, and pets for battles. */
export class BattleUtils {
    /** By the ids of the attributes; those that nothing raises in battle change nothing. */
    static addAtt(vo: BattleVO, attID: number, value: number, isPer: boolean): void {
        const cell = cellOf(vo, attID, isPer);
        if (attID === 3) {
            const health = isPer ? vo.baseHP.v * value * 0.01 : value;
            vo.curHP.add(health);
            vo.maxHP.add(health);
            vo.owner?.dispatchRoleEvent(RoleEvent.UPDATE_HP);
        } else cell?.add(value);
        vo.updateAll();
    }

    static createPets(camp: number, pets: readonly PetGameVO[], rect: Rectangle, status: RoleStatus | null = null): void {
        const field = BattleManager.instance;
        for (const pet of pets) {
            const x = field.keepRectX(MathUtils.randRectX(rect));
            const y = field.keepRectY(MathUtils.randRectY(rect));
            const role = RoleFactory.createPet(camp, pet, x, y);
            if (status) role.changeStatus(status, true, true);
        }
    }
}

function cellOf(vo: BattleVO, attID: number, isPer: boolean): snum | null {
    switch (attID) {
        case 4:
            return isPer ? vo.perATK : vo.extraATK;
        case 5:
            return isPer ? vo.perDefPhy : vo.extraDefPhy;
        case 6:
            return isPer ? vo.perDefMag : vo.extraDefMag;
        case 7:
            return vo.extraMISS;
        case 8:
            return vo.extraBeiPhy;
        case 9:
            return vo.extraBeiMag;
        case 10:
            return vo.extraCritPhy;
        case 11:
            return vo.extraCritMag;
        case 12:
            return vo.extraRePhy;
        case 13:
            return vo.extraReMag;
        case 15:
            return vo.extraROF;
        default:
            return null;
    }
}
