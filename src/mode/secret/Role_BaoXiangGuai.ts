/*
 * Builds a chest that serves as prey, with fixed health and a random walking speed, and lets
 * chance vary what it does on arrival.
 */
import { BattleVO } from "../../battle/vo/BattleVO";
import { Role } from "../../config/ids/Role";
import { MathUtils } from "../../core/utils/MathUtils";
import { AWanderer } from "../AWanderer";
import { Role_BaoXiangGuai_View } from "./Role_BaoXiangGuai_View";

const HEALTH = 2000;

/** A chest on legs that walks around and never attacks. */
export class Role_BaoXiangGuai extends AWanderer {
    constructor() {
        super(newRecord());
    }

    protected override createView(): void {
        this._view = new Role_BaoXiangGuai_View();
    }

    protected override handleArrive(): void {
        // Half of the arrivals follow the base class, and the others go straight on to
        // standTimeout.
        if (MathUtils.checkOdds(50)) super.handleArrive();
        else this.standTimeout();
    }
}

function newRecord(): BattleVO {
    const vo = new BattleVO(Role.CHEST_MONSTER);
    vo.setHP(HEALTH);
    vo.baseSPD.setv(MathUtils.randomIntWithMax(100, 150));
    vo.updateAll();
    return vo;
}
