import { ConfigGame } from "../../src/config/ConfigGame";
import { DefineData } from "../../src/config/DefineData";
import type { snum } from "../../src/core/snum";
import { EquipProxy } from "../../src/model/equip/EquipProxy";
import type { HeroBodyVO } from "../../src/model/hero/HeroBodyVO";
import type { HeroGameVO } from "../../src/model/hero/HeroGameVO";
import { type LordRecord, LordVO } from "../../src/model/lord/LordVO";
import type { Rules } from "../Rules";
import { playByRules } from "./playByRules";

/** A player's heroes as rivals meet them: valid for every client, with their real strength. */
export interface Fighters {
    /** The part of the save that describes these heroes. */
    main: LordRecord;
    /** The rarest first. */
    heroes: Map<number, Fighter>;
}

interface Fighter {
    id: number;
    star: number;
    rating: number;
    skin: number;
    /** Including all his soldiers. */
    attack: number;
}

/** Characters of a record, four times what play can reach; computing longer ones would block the server. */
const LONGEST = 100_000;

/**
 * Computes the strength of a lord's heroes with the client's own classes. Values beyond what the tables allow are reduced; null
 * when the record is invalid or has none of the heroes.
 */
export const raise = (rules: Rules, record: unknown, ids: readonly number[]): Fighters | null =>
    playByRules(rules, () => {
        try {
            return muster(record as LordRecord, ids);
        } catch {
            return null;
        }
    });

function muster(main: LordRecord, ids: readonly number[]): Fighters | null {
    const hero = [...new Set(ids)].map(id => main.hero.find(one => one?.[0]?.[0] === id)).filter(one => one !== undefined);
    const record = { ...main, hero, pet: [] };
    if (JSON.stringify(record).length > LONGEST) return null;
    const lord = new LordVO();
    lord.loadData = record;
    fitLord(lord);
    const famous = lord.hero.sortList;
    if (!famous.length || !famous.every(({ br }) => Number.isFinite(br.v))) return null;
    const heroes = famous.map(({ roleInfo: { id }, star, br, skinID, attack, armyNum, armyVO }): [number, Fighter] => [
        id,
        { id, star: star.v, rating: br.v, skin: skinID, attack: attack.v + armyNum.v * armyVO.attack.v },
    ]);
    return { main: lord.saveData, heroes: new Map(heroes) };
}

function fitLord(lord: LordVO): void {
    fit(lord.level, DefineData.LORD_MAX_LEVEL.v, 1);
    for (const cell of [lord.curDot, lord.curExp]) fit(cell, Number.MAX_SAFE_INTEGER);
    for (const talent of lord.talent.list) fit(talent.level, talent.baseInfo.levelArr.length);
    for (const skill of lord.gongfa.list) fit(skill.level, skill.baseInfo.maxLevel);
    for (const costume of lord.fashion.list) fit(costume.status, 2);
    for (const friend of lord.npc.list) fit(friend.value, Number.MAX_SAFE_INTEGER);
    for (const hero of lord.hero.list) fitHero(hero);
    lord.hero.updateAtt();
}

function fitHero(hero: HeroGameVO): void {
    const { level, star, office, curDot, curExp, curLoyal, skillVO, viscus, armyVO, body, grailVO } = hero;
    fit(star, hero.heroInfo.maxStar);
    fit(level, DefineData.HERO_MAX_LEVEL[star.v].v, 1);
    while (office.v > 0 && !hero.getOfficeInfo(office.v)) fit(office, Math.min(office.v, ConfigGame.instance.dict.hero_office.length) - 1);
    for (const cell of [curDot, curExp, curLoyal]) fit(cell, Number.MAX_SAFE_INTEGER);
    fit(skillVO.level, skillVO.baseInfo.maxLevel, 1);
    fit(viscus.level, viscus.list.length);
    for (const line of armyVO.trainArr) fit(line.level, line.maxLevel);
    for (const slot of body.list) fitSlot(slot);
    if (!grailVO) return;
    fit(grailVO.level, ConfigGame.instance.getInfo(grailVO.baseInfo.id, "grail_level")?.maxLevel ?? 0);
    fit(grailVO.skillVO.level, grailVO.skillMaxLv, 1);
    for (const att of grailVO.attArr) fit(att.num, grailVO.baseInfo.getAttInfo(att.id, att.per)?.maxNum ?? 0);
}

function fitSlot({ forge, quality, gemArr, equip }: HeroBodyVO): void {
    fit(forge, ConfigGame.instance.bodyForge.length);
    fit(quality, ConfigGame.instance.bodyQuality.length);
    for (const gem of gemArr) if (gem.hasGem && !Number.isFinite(gem.baseInfo?.getArg(1))) gem.gemID.setv(0);
    if (!equip) return;
    const { id, list } = equip.equipInfo;
    const refined = EquipProxy.instance.refineConfigs.find(row => row.id === id);
    for (const att of equip.baseArr) fit(att.num, list.find(ranges => ranges[0].id === att.id)?.at(-1)?.max ?? 0);
    for (const att of equip.refineArr) fit(att.num, refined?.getMost(att.id) ?? 0);
}

/** Limits a value; one that is not finite becomes the least. */
export function fit(cell: snum, most: number, least = 0): void {
    cell.setv(Math.min(most, Math.max(least, Number.isFinite(cell.v) ? cell.v : least)));
}
