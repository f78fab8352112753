/*
 * Holds the two lords of a battle, indexed by camp number, and adds their bonuses to a unit's
 * values. It has to be initialised before units are strengthened, since the list is empty until
 * then and after cleaning.
 */
import { once, single } from "../../engine/single";
import { LordProxy } from "../../model/lord/LordProxy";
import type { LordVO } from "../../model/lord/LordVO";
import { BattleUtils } from "../factory/BattleUtils";
import type { BattleVO } from "../vo/BattleVO";

/** The lords of both camps, whose talents and friends strengthen their units. */
export class LordManager {
    static get instance(): LordManager {
        return single(LordManager);
    }

    list: (LordVO | null)[] = [];

    constructor() {
        once(LordManager);
    }

    initilize(enemy: LordVO | null = null): void {
        this.list = [LordProxy.instance.vo, enemy];
    }

    addAtt(camp: number, vo: BattleVO): void {
        const lord = this.list[camp];
        // A camp without a lord leaves the unit's values as they are.
        if (!lord) return;
        lord.talent.addAtt(vo, BattleUtils.addAtt);
        lord.npc.addAtt(vo, BattleUtils.addAtt);
        // Runs last so that it sees both the talent and the npc bonuses.
        vo.updateAll();
    }

    clean(): void {
        this.list = [];
    }
}
