/*
 * Sets up a stage's watchtowers as enemy units and decides the battle by them. The constructor
 * creates and registers them; update, called by the battle, waits until all have fallen, then
 * stops the waves and sets the victory once no enemy is left.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { BattleVO } from "../../battle/vo/BattleVO";
import type { RealmTowerData } from "../../config/campaign/RealmTowerData";
import { Role } from "../../config/ids/Role";
import type { Battle_Realm } from "./Battle_Realm";
import { Role_Liao_Wang_Tai } from "./Role_Liao_Wang_Tai";

/** The watchtowers of a realm stage: once they are destroyed no more waves are spawned. */
export class RealmTowerHandler {
    private readonly _list: Role_Liao_Wang_Tai[];

    constructor(
        private readonly _battle: Pick<Battle_Realm, "wave" | "setResult">,
        { amount, delay, hp }: RealmTowerData,
    ) {
        this._list = Array.from({ length: amount }, (_, i) => {
            const vo = new BattleVO(Role.WATCHTOWER);
            vo.setHP(hp);
            vo.updateAll();
            const tower = new Role_Liao_Wang_Tai(ConstRole.CAMP_ENEMY, vo);
            // Places the towers from right to left: the first at x 1720, the second at 1580, the
            // third at 1440.
            tower.initilize(delay, 1720 - 140 * i, 248);
            CampManager.instance.add(tower);
            return tower;
        });
    }

    update(): void {
        if (BattleManager.isEnd || !CampManager.instance.isAllDead(this._list)) return;
        // Reached again on each update until the remaining enemies are dead, so stopping must be
        // repeatable.
        this._battle.wave.stop();
        if (CampManager.instance.allEnemyDead) this._battle.setResult(true);
    }

    destroy(): void {
        this._list.length = 0;
    }
}
