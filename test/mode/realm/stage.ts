import { BattleManager } from "../../../src/battle/BattleManager";
import { Battle_Realm } from "../../../src/mode/realm/Battle_Realm";
import { RealmProxy } from "../../../src/model/realm/RealmProxy";

/** The battle for a realm stage on the game's own tables. */
export function openStage(id: number): Battle_Realm {
    BattleManager.isEnd = false;
    BattleManager.location = 8;
    const battle = new Battle_Realm({ location: 8, data: RealmProxy.instance.getVO(id)! });
    battle.initilize();
    return battle;
}
