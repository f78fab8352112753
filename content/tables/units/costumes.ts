/*
 * Turns one short list of costumes into two tables: the fashion rows with price and bonus, and the
 * skins of the heroes that have a costume. Both use the same skin id, worked out from the hero's
 * id, and that is what ties a row to its skin.
 */
import type { FashionInforVORow } from "../../../src/config/hero/FashionInforVO";
import { goods } from "../cells";
import { HERO_LIST } from "../heroList";
import { unitOf } from "../heroRows";
import { skinOf } from "../units";

interface Costume {
    hero: number;
    name: string;
    /** Silk that it costs; every draw gives one. */
    silk: number;
    /** Permanent bonus in percent. */
    health?: number;
    attack?: number;
}

const COSTUMES: Costume[] = [
    { hero: 413, name: "总算当主将", silk: 20, health: 1 },
    { hero: 412, name: "采莲小船", silk: 40, health: 1 },
    { hero: 504, name: "锦帆船长", silk: 50, attack: 1 },
    { hero: 510, name: "红妆出嫁", silk: 50, attack: 1 },
    { hero: 607, name: "元宵巡街", silk: 80, health: 1, attack: 1 },
    { hero: 601, name: "赤兔专车", silk: 80, health: 1, attack: 1 },
    { hero: 603, name: "空城琴师", silk: 80, health: 2 },
    { hero: 605, name: "改行相亲", silk: 80, attack: 2 },
    { hero: 606, name: "赤壁乐队", silk: 80, attack: 2 },
    { hero: 608, name: "雪夜西凉", silk: 80, attack: 2 },
    { hero: 610, name: "孔明送的裙子", silk: 80, health: 2 },
    { hero: 611, name: "月宫值班", silk: 80, health: 1, attack: 1 },
];

/**
 * Hero 413 gets 1413. The id depends on the hero alone, so a second costume for one hero would
 * repeat it.
 */
const skinId = (id: number): number => 1000 + id;

/**
 * A bonus of 0 is falsy and drops out of att_list: health 1 with attack 1 gives "3&1&1|4&1&1",
 * health 2 alone "3&2&1".
 */
export const hero_fashion: FashionInforVORow[] = COSTUMES.map(({ hero, name, silk, health = 0, attack = 0 }) => ({
    id: skinId(hero),
    hero_id: hero,
    skin_id: skinId(hero),
    need_list: goods("SILK", silk),
    att_list: [health && `3&${health}&1`, attack && `4&${attack}&1`].filter(Boolean).join("|"),
    name,
}));

export const role_skin = HERO_LIST.filter(({ id }) => COSTUMES.some(({ hero }) => hero === id)).map(hero =>
    skinOf(skinId(hero.id), unitOf(hero)),
);
