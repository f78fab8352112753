import { gearId } from "../../content/tables/gear";
import { EquipProxy } from "../../src/model/equip/EquipProxy";
import { GoodUtils } from "../../src/model/good/GoodUtils";
import { HeroGameVO } from "../../src/model/hero/HeroGameVO";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";

/** Heroes that a typical player has from each level on, the strongest last; five of them fight. */
const TEAM: [level: number, ...heroes: number[]][] = [
    [1, 413],
    [2, 401],
    [3, 609],
    [6, 410],
    [12, 615],
    [22, 612],
    [34, 606],
    [48, 601],
    [62, 607],
];

const GEAR_LEVELS = [1, 11, 21, 31, 51, 71, 91, 111, 131, 151];

/** A new game, advanced to what a typical player of this level has. */
export function startPlayer(level: number, most = 5): HeroGameVO[] {
    StoreProxy.instance.startNew();
    const lord = LordProxy.instance.vo;
    lord.level.setv(Math.max(1, Math.round(level)));
    lord.hero.list.length = 0;
    const heroes = TEAM.filter(([from]) => level >= from - 0.01).flatMap(([, ...ids]) => ids);
    for (const id of heroes.slice(-most)) lord.hero.addNew(raise(new HeroGameVO(id, lord), level));
    return lord.hero.list;
}

/** Stars, equipment and training of a typical player's hero at that level. */
function raise(hero: HeroGameVO, level: number): HeroGameVO {
    hero.level.setv(Math.max(1, Math.round(level)));
    hero.star.setv(Math.min(hero.heroInfo.maxStar, Math.floor(level / 15)));
    hero.skillVO.level.setv(Math.min(10, 1 + Math.floor(level / 10)));
    const tier = GEAR_LEVELS.filter(from => from <= Math.max(1, level)).length - 1;
    for (const slot of hero.body.list) {
        slot.equip = GoodUtils.createEquip(EquipProxy.instance.getInfo(gearId(slot.baseInfo.id, tier, hero.roleInfo.mainAtt))!, 3);
        slot.forge.setv(Math.min(20, Math.floor(level / 6)));
        slot.quality.setv(Math.min(5, Math.floor(level / 25)));
    }
    for (const train of hero.armyVO.trainArr) train.level.setv(Math.min(train.maxLevel, Math.floor(level / 10)));
    hero.updateAtt();
    const collected = 1 + 0.00007 * level * level;
    for (const cell of [hero.hp, hero.attack, hero.defend_phy, hero.defend_mag]) cell.setv(cell.v * collected);
    hero.armyVO.updateAtt();
    return hero;
}
