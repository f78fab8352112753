/*
 * Applies attribute bonuses to a unit's battle values and scatters pets over a rectangle. A bonus
 * goes through a lookup from its id to a flat or percentage cell, while health takes its own path
 * because it changes two values and is announced to the owner. Pets are built by RoleFactory and
 * are already on the field when the optional state is set.
 */
import type { Rectangle } from "pixi.js";
import { Att } from "../../config/ids/Att";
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
    /** Adds to an attribute by its id; ids that have no value in battle are ignored. */
    static addAtt(vo: BattleVO, attID: number, value: number, isPer: boolean): void {
        const cell = cellOf(vo, attID, isPer);
        // A percentage of health is taken from `baseHP`, so such bonuses do not compound: with a
        // base of 500, two bonuses of 10 add 50 each. Current and maximum health get the same
        // amount.
        if (attID === Att.HP) {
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
            // Each pet gets its own random point, which then passes through the field's limits in
            // case the rectangle reaches beyond them.
            const x = field.keepRectX(MathUtils.randRectX(rect));
            const y = field.keepRectY(MathUtils.randRectY(rect));
            const role = RoleFactory.createPet(camp, pet, x, y);
            if (status) role.changeStatus(status, true, true);
        }
    }
}

/**
 * From MISS on an id has a single cell, so `isPer` makes no difference there. Health is not listed
 * and gives null, as unknown ids do.
 */
function cellOf(vo: BattleVO, attID: number, isPer: boolean): snum | null {
    switch (attID) {
        case Att.ATTACK:
            return isPer ? vo.perATK : vo.extraATK;
        case Att.DEFEND_PHY:
            return isPer ? vo.perDefPhy : vo.extraDefPhy;
        case Att.DEFEND_MAG:
            return isPer ? vo.perDefMag : vo.extraDefMag;
        case Att.MISS:
            return vo.extraMISS;
        case Att.BEI_PHY:
            return vo.extraBeiPhy;
        case Att.BEI_MAG:
            return vo.extraBeiMag;
        case Att.CRIT_PHY:
            return vo.extraCritPhy;
        case Att.CRIT_MAG:
            return vo.extraCritMag;
        case Att.REDUCE_PHY:
            return vo.extraRePhy;
        case Att.REDUCE_MAG:
            return vo.extraReMag;
        case Att.ROF:
            return vo.extraROF;
        default:
            return null;
    }
}
