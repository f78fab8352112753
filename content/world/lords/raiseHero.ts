/*
 * Brings one hired hero to a given level and fits him out by simple formulas on that level. What
 * is not yet open to the lord is skipped, so the lord's own progress must be set before. Ratings
 * are computed only after gear, training and treasure, because the offices at the end depend on
 * them.
 */
import { DefineData } from "../../../src/config/DefineData";
import { Feature } from "../../../src/config/ids/Feature";
import { ArrayUtils } from "../../../src/core/utils/ArrayUtils";
import { EquipProxy } from "../../../src/model/equip/EquipProxy";
import { GoodUtils } from "../../../src/model/good/GoodUtils";
import { GrailProxy } from "../../../src/model/grail/GrailProxy";
import type { HeroGameVO } from "../../../src/model/hero/HeroGameVO";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { levelExp } from "../../../src/model/hero/levelExp";
import { UnlockProxy } from "../../../src/model/unlock/UnlockProxy";
import { gearId, TIERS } from "../../tables/gear";
import { GEMS, gem } from "../../tables/gems";

const isOpen = (feature: Feature): boolean => UnlockProxy.instance.isOpen(feature);

/** Stars, gear, training and all else as a player of this level has them. */
export function raiseHero(hero: HeroGameVO, level: number, extraStars: number): void {
    // The index of the first star whose level limit reaches this level. Above all limits it is -1,
    // and the other term of the maximum decides.
    const needed = DefineData.HERO_MAX_LEVEL.findIndex(most => most.v >= level);
    hero.star.setv(Math.min(hero.heroInfo.maxStar, Math.max(needed, Math.floor(level / 15)) + extraStars));
    hero.addExp(
        ArrayUtils.createNumArr(level)
            .slice(1)
            .reduce((sum, one) => sum + levelExp(one), 0),
    );
    // Level 35 gives skill level 4; from level 90 on it stays at 10.
    hero.skillVO.level.setv(Math.min(10, 1 + Math.floor(level / 10)));
    // Gear follows the level that the hero really reached, not the one asked for.
    equip(hero, hero.level.v);
    train(hero);
    if (isOpen(Feature.VISCUS)) hero.viscus.level.setv(hero.viscus.list.filter(({ baseInfo }) => baseInfo.needLevel <= 0.9 * level).length);
    if (isOpen(Feature.GRAILS)) wearGrail(hero, level);
    hero.updateAtt();
    // Each office needs a rating, so the rating is computed anew after every promotion before the
    // next one is checked.
    if (isOpen(Feature.OFFICES))
        for (let next = hero.getOfficeInfo(1); next && next.needBR <= hero.br.v; next = hero.getOfficeInfo(hero.office.v + 1)) {
            hero.office.add(1);
            hero.updateAtt();
        }
}

function equip(hero: HeroGameVO, level: number): void {
    // Counts the tiers within reach; minus 1 makes it an index, with level limits in rising order.
    const tier = TIERS.filter(one => one.level <= level).length - 1;
    for (const slot of hero.body.list) {
        const piece = EquipProxy.instance.getInfo(gearId(slot.baseInfo.id, tier, hero.roleInfo.mainAtt));
        if (piece) slot.equip = GoodUtils.createEquip(piece, Math.min(5, 2 + Math.floor(level / 40)));
        if (isOpen(Feature.FORGE)) slot.forge.setv(Math.min(20, Math.floor(level / 5)));
        if (isOpen(Feature.SLOT_QUALITY)) slot.quality.setv(Math.min(5, Math.floor(level / 25)));
        if (!isOpen(Feature.GEMS)) continue;
        const { attribute } = GEMS[slot.baseInfo.id];
        // Level 60 opens three sockets with gems of level 4. The first socket needs level 20, so a
        // gem's level is at least 1.
        for (const socket of slot.gemArr.slice(0, Math.floor(level / 20))) {
            socket.open.setv(1);
            socket.gemID.setv(gem(attribute, Math.min(10, Math.floor(level / 15))));
        }
    }
}

/** Spends the hero's points evenly. */
function train({ armyVO, curDot }: HeroGameVO): void {
    // The lowest line that is not full and can be paid for. The filter makes a new array, so
    // sorting leaves trainArr in its order.
    const next = () =>
        armyVO.trainArr.filter(line => line.level.v < line.maxLevel && line.needDot <= curDot.v).sort((a, b) => a.level.v - b.level.v)[0];
    for (let line = next(); line; line = next()) {
        curDot.reduce(line.needDot);
        line.level.add(1);
    }
    armyVO.updateAtt();
}

/** Takes the first treasure of the lord's chest that fits. */
function wearGrail(hero: HeroGameVO, level: number): void {
    const grail = GrailProxy.instance.list.find(one => one.countIndex(hero) === 3);
    if (!grail) return;
    grail.level.setv(Math.floor(level / 12));
    HeroProxy.instance.changeGrail(hero, grail, false);
}
