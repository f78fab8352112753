import type { HeroInforVORow } from "../../src/config/hero/HeroInforVO";
import { Good } from "../../src/config/ids/Good";
import type { BulletName } from "./bullets";
import { costs, goods, numbers } from "./cells";
import { type GoodName, token } from "./goodIds";
import { MAIN, type Main, type Unit } from "./units";

interface Kind {
    health: number;
    attack: number;
    physical: number;
    magic: number;
    /** Percent of both kinds of damage that who fights hand to hand does not take. */
    tough: number;
    dodge: number;
    speed: number;
    rof: number;
    /** reach in pixels */
    range: number;
    mana: number;
}

/** Stats of heroes by the way they fight. */
const KINDS = {
    champion: { health: 420, attack: 18, physical: 80, magic: 40, tough: 25, dodge: 1, speed: 85, rof: 75, range: 55, mana: 6 },
    fighter: { health: 340, attack: 24, physical: 65, magic: 45, tough: 15, dodge: 3, speed: 95, rof: 80, range: 50, mana: 7 },
    rider: { health: 360, attack: 24, physical: 60, magic: 45, tough: 15, dodge: 4, speed: 130, rof: 80, range: 60, mana: 6 },
    archer: { health: 240, attack: 28, physical: 40, magic: 50, tough: 0, dodge: 4, speed: 85, rof: 85, range: 230, mana: 7 },
    sage: { health: 240, attack: 22, physical: 30, magic: 70, tough: 0, dodge: 2, speed: 80, rof: 80, range: 220, mana: 9 },
    healer: { health: 280, attack: 16, physical: 35, magic: 65, tough: 0, dodge: 2, speed: 80, rof: 75, range: 200, mana: 9 },
} satisfies Record<string, Kind>;

/** A hero as designers write him; the rows of the tables derive from it. */
export interface Hero {
    id: number;
    name: string;
    title: string;
    /** what he says of himself */
    line: string;
    rare: 0 | 1 | 2;
    main: Main;
    /** Factor on his main attribute, to make up for a stronger or weaker skill or troop than usual for his rarity. */
    worth?: number;
    kind: keyof typeof KINDS;
    bullet?: BulletName;
    skill: number;
    troop: number;
    /** Number of soldiers that he leads. */
    army: number;
    /** The role against which he is strong. */
    favour?: number;
    cry?: "woman";
    blunt?: boolean;
    policy: number;
    loyalty: number;
    /** his favourite gift */
    gift: GoodName;
}

const TOP_STAR = [6, 8, 10];
export const HIRE_TOKENS = [20, 30, 50];
const MAIN_VALUE = [20, 24, 28];
const OTHER_VALUE = 12;

export const unitOf = ({ id, name, title, line, main, kind, bullet, skill, favour, cry, blunt }: Hero): Unit => ({
    id,
    name,
    des: `${title}：${line}`,
    main,
    range: KINDS[kind].range,
    bullet,
    type: 1,
    skill,
    favour,
    cry,
    blunt,
});

export function heroOf({ id, rare, main, worth = 1, kind, skill, troop, army, policy, loyalty, gift }: Hero): HeroInforVORow {
    const top = TOP_STAR[rare];
    const { health, attack, physical, magic, tough, dodge, speed, rof, mana } = KINDS[kind];
    const byStar = (attribute: number) => {
        const base = attribute === MAIN[main] ? worth * MAIN_VALUE[rare] : OTHER_VALUE;
        return numbers(top + 1, level => Math.round(base * (1 + 0.12 * (level - 1)) * 10) / 10);
    };
    return {
        id,
        skill_id: skill,
        army_id: troop,
        rare,
        give_need: Good[gift],
        att_list: [health, attack, physical, magic, dodge, 1.5, 1.5, 5, 5, tough, tough, speed, rof, policy, loyalty, mana, army].join("&"),
        pow_list: byStar(0),
        agi_list: byStar(1),
        wit_list: byStar(2),
        star_list: costs(top, level => goods(token(id), starTokens(level - 1))),
        token: goods(token(id), HIRE_TOKENS[rare]),
    };
}

const starTokens = (star: number): number => Math.ceil(12 + 6 * star + 2.5 * star * star);
