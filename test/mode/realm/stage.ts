import { BattleManager } from "../../../src/battle/BattleManager";
import { Location } from "../../../src/core/scene/Location";
import { Battle_Realm } from "../../../src/mode/realm/Battle_Realm";
import { RealmProxy } from "../../../src/model/realm/RealmProxy";

/** The battle for a realm stage on the game's own tables. */
export function openStage(id: number): Battle_Realm {
    BattleManager.isEnd = false;
    BattleManager.location = Location.REALM;
    const battle = new Battle_Realm({ location: Location.REALM, data: RealmProxy.instance.getVO(id)! });
    battle.initilize();
    return battle;
}
