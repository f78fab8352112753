/** The common scale of strength: the attack of a typical hero of a level. Everything that fights or costs is a multiple of it. */
export const power = (level: number): number => 110 + 6 * level + 0.3 * level * level;

export const LORD_TOP_LEVEL = 170;

/** The level that a floor of the tower is made for. */
export const hellLevel = (floor: number): number => (floor <= 15 ? 1 + 1.6 * (floor - 1) : 23 + 0.88 * (floor - 15));

/** The level that a stage of the ambush is made for. */
export const ambushLevel = (stage: number): number => 30 + 2.2 * stage;

/** The level that a layer of the maze is made for. */
export const mazeLevel = (layer: number): number => 36 + 2.4 * layer;

/** The level that each campaign area ends at, from area 1. The way is gentle where heroes wait for the armour of level 71, and steep once they wear it. */
const AREA_ENDS = [9, 19, 28, 36, 43, 50, 56, 62, 67, 72, 76, 79, 92];

/** The level that a mission is made for. */
export function missionLevel(area: number, mission: number): number {
    const start = area === 1 ? 1 : AREA_ENDS[area - 2];
    const way = area === 1 ? (mission - 1) / 7 : mission / 10;
    return start + (AREA_ENDS[area - 1] - start) * way;
}

/** The level that a stage of the realm is made for: 40 stages up to the top. */
export const realmLevel = (area: number, stage: number): number => 92 + ((LORD_TOP_LEVEL - 92) * (8 * (area - 1) + stage)) / 40;

/** The battle rating of a typical hero of a level. */
export const heroRating = (level: number): number => 7000 + 48 * power(level);

/** Experience from a level to the next: a hero needs all of it, the lord 55 %. */
export const heroExp = (level: number): number => 100 * level * level + 200;

/** Premium currency for one unit of money. */
export const PREMIUM_PER_YUAN = 10;

/** Rounds to two significant digits, so that amounts are easy to read. */
export function round(value: number): number {
    const step = 10 ** Math.max(0, Math.floor(Math.log10(Math.max(1, value))) - 1);
    return Math.round(value / step) * step;
}

/** The lord whom a stage of the guild war suits: the first one of level 40, the last one of 116. */
export const warLevel = (stage: number): number => 36 + 4 * stage;
