import { MAIN, type Main } from "./units";

/** The ten tiers of equipment: required level, price, and where it is found. */
export const TIERS = [
    { level: 1, quality: 0, place: "涿县" },
    { level: 11, quality: 1, place: "广宗" },
    { level: 21, quality: 1, place: "洛阳" },
    { level: 31, quality: 2, place: "虎牢关等地" },
    { level: 51, quality: 2, place: "新野等地" },
    { level: 71, quality: 3, place: "潼关等地" },
    { level: 91, quality: 3, place: "雪花台" },
    { level: 111, quality: 4, place: "古装台" },
    { level: 131, quality: 4, place: "武侠台" },
    { level: 151, quality: 5, place: "神话台等地" },
] as const;

export const MAINS = Object.keys(MAIN) as Main[];
export const SLOTS = [0, 1, 2, 3, 4, 5, 6];

export const gearId = (slot: number, tier: number, main: number): number => 7000 + 100 * slot + 10 * tier + main;

/** All pieces of a tier. */
export const gearOf = (tier: number): number[] => SLOTS.flatMap(slot => MAINS.map((_, main) => gearId(slot, tier, main)));

/** The attack of a quarter of a suit, from which all values of equipment derive; `quality` from 1 to 5 is that of the piece. */
export const gearPower = (level: number, quality: number): number => (6 + 1.2 * level) * (0.7 + 0.1 * quality);
