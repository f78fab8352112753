/*
 * Builds a well-equipped example player in the shared proxies and offers two ways to show him: the
 * dungeon hub or a battle. Both wrappers return a function and run `exampleLord` inside it, so
 * each opening starts from the same state and loading the module changes nothing.
 */
import { Good } from "../config/ids/Good";
import { ConstData } from "../core/ConstData";
import { AssetDict } from "../core/load/AssetDict";
import type { Location } from "../core/scene/Location";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { SceneParam } from "../core/scene/SceneParam";
import { FubenProxy } from "../model/fuben/FubenProxy";
import { GoodProxy } from "../model/good/GoodProxy";
import { HeroGameVO } from "../model/hero/HeroGameVO";
import { LordProxy } from "../model/lord/LordProxy";
import { PetUtils } from "../model/pet/PetUtils";
import { HellProxy } from "../model/unlock/HellProxy";
import { StoreProxy } from "../net/store/StoreProxy";

/** For the gallery: a lord with heroes of that level, for whom all dungeons are open. */
export function exampleLord(level = 60): void {
    // Starts the new store before anything is written, since the lord, pet and goods below are
    // meant to belong to it.
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(90);
    const lord = LordProxy.instance.vo;
    lord.level.setv(level);
    // Empties the array in place, so code that already holds this list sees the new heroes too.
    lord.hero.list.length = 0;
    for (const id of [601, 607, 612, 606, 615, 609, 410, 413]) {
        const hero = new HeroGameVO(id, lord);
        hero.level.setv(level);
        hero.skillVO.level.setv(5);
        // Level and skill level are set before this call so that the attributes are worked out
        // from them.
        hero.updateAtt();
        lord.hero.addNew(hero);
    }
    const pet = PetUtils.create(180);
    pet.level.setv(level);
    pet.status.setv(1);
    pet.updateAtt();
    lord.pet.list.push(pet);
    GoodProxy.instance.addItem(Good.INGOT, 500, false);
    // Nothing here turns the switch back on, so it stays off after the example has opened.
    SceneManager.willSave = false;
}

/** The hub of the dungeons, with a dungeon's window over it as after a battle. */
export const exampleHub =
    (id = 0) =>
    (): void => {
        exampleLord();
        // Id 0 means no window: the hub opens with a null parameter. The dungeon is looked up
        // after `exampleLord`, so it reflects the example state.
        const param = id ? { type: SceneParam.SHOW_MODULE, data: FubenProxy.instance.getVO(id) } : null;
        AssetDict.checkGroup(ConstData.GROUP_HOME, () => void SceneManager.instance.jump(SceneID.FUBEN, param));
    };

export const exampleFight = (location: Location, data: () => unknown) => (): void => {
    exampleLord();
    void SceneManager.instance.createBattle(location, data(), false, false);
};
