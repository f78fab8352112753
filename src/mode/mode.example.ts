/*
 * Offers ready-made battles as named functions. Each entry calls fight, which first has begin
 * start a new game with a lord and eight heroes of the given level, and then opens the battle at a
 * location.
 */
import { Location } from "../core/scene/Location";
import { SceneManager } from "../core/scene/SceneManager";
import { MissionProxy } from "../model/campaign/MissionProxy";
import { SecretProxy } from "../model/campaign/SecretProxy";
import { HeroGameVO } from "../model/hero/HeroGameVO";
import { LordProxy } from "../model/lord/LordProxy";
import { RealmProxy } from "../model/realm/RealmProxy";
import { StoreProxy } from "../net/store/StoreProxy";

/** A lord of that level with heroes of his. */
function begin(level: number): void {
    StoreProxy.instance.startNew();
    const lord = LordProxy.instance.vo;
    lord.level.setv(level);
    // Emptied in place, so that the lord has only the heroes added below.
    lord.hero.list.length = 0;
    for (const id of [601, 602, 603, 604, 605, 606, 607, 612]) {
        const hero = new HeroGameVO(id, lord);
        hero.level.setv(level);
        // Called after the level is set, so that the stats can follow from it.
        hero.updateAtt();
        lord.hero.addNew(hero);
    }
}

function fight(location: Location, level: number, data: () => unknown = () => null): void {
    begin(level);
    // The data function is called only now, after begin, so that it reads from the new game.
    void SceneManager.instance.createBattle(location, data(), false, false);
}

export default {
    REALM_101: () => fight(Location.REALM, 94, () => RealmProxy.instance.getVO(101)),
    REALM_102: () => fight(Location.REALM, 94, () => RealmProxy.instance.getVO(102)),
    RAID: () =>
        fight(Location.ROB, 40, () => {
            const town = MissionProxy.instance.row(104);
            town.townVO!.trouble.setv(1);
            return town;
        }),
    SECRET_ROOM: () => fight(Location.SECRET_ROOM, 45),
    CHEST_HUNT: () => fight(Location.BAO_XIANG_GUAI, 40, () => SecretProxy.instance.getVO(392)),
    REALM_GATE_BATTLE: () => fight(Location.UNLOCK_DOOR, 94),
};
