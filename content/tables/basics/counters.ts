import type { MarkInforVORow } from "../../../src/config/progress/MarkInforVO";
import type { TimeInforVORow } from "../../../src/config/progress/TimeInforVO";

/** Counters that are reset each day, with the most of a day (0 = no limit). */
const DAILY: Record<number, number> = {
    /** Taxes, house fights of birds, energy bought, free draws, gold rolls. */
    1: 4,
    2: 5,
    3: 3,
    5: 1,
    7: 8,
    /** Escorts and their refreshes, errands for the neighbours, guild-war entries, hurried digs, free energy. */
    8: 3,
    9: 5,
    10: 5,
    12: 3,
    13: 10,
    14: 2,
    /** Gifts of the ranking, the month card and the card for ever; doubled top-ups (renewed each week), money paid. */
    15: 1,
    16: 1,
    17: 1,
    18: 3,
    19: 0,
    /** Duels: score, fights, refreshes of the shop, fights bought, wins. */
    23: 0,
    24: 10,
    25: 10,
    26: 5,
    30: 0,
    /** Sheep, free turns of the roulette, donations. */
    33: 1,
    39: 1,
    40: 3,
    /** The server's boss: damage, fights, chest. */
    42: 0,
    43: 2,
    52: 1,
    /** Gifts of the tower's and the pets' ranking, the three altars, the free party gift, the solo ladder's score. */
    45: 1,
    46: 1,
    47: 2,
    48: 1,
    49: 1,
    50: 1,
    53: 0,
};

/** Counters for good, with the count that ends them (0 = none). */
const LASTING: Record<number, number> = {
    /** Ten-draws without a great hero after which the next has one for sure. */
    4: 5,
    6: 1,
    11: 0,
    20: 1,
    21: 0,
    22: 0,
    34: 0,
    35: 0,
    36: 4,
    37: 1,
    38: 0,
    /** Seconds of the first week. */
    44: 7 * 24 * 3600,
    /** Boards of fortune-telling until one holds a sought hero. */
    51: 4,
    100: 0,
    101: 1,
    102: 1,
};

const rows = (counters: Record<number, number>, daily: number): MarkInforVORow[] =>
    Object.entries(counters).map(([id, max]) => ({ id: Number(id), max, daily }));

export const mark: MarkInforVORow[] = [...rows(DAILY, 1), ...rows(LASTING, 0)].sort((a, b) => a.id - b.id);

const MINUTE = 60;
const HOUR = 3600;

export const time: TimeInforVORow[] = [
    { id: 1, max: 5 * MINUTE, loop: 1 },
    { id: 2, max: 6 * HOUR, open: 15, loop: 1, offline: 1 },
    { id: 3, max: 4 * HOUR, open: 2, loop: 1, offline: 1 },
    { id: 4, max: 8 * HOUR, open: 15, loop: 1, offline: 1 },
    { id: 5, max: 8 * HOUR, open: 14, loop: 1, offline: 1 },
    { id: 6, max: 10 * MINUTE, open: 29, loop: 1, offline: 1 },
    { id: 7, max: HOUR, open: 2, loop: 1 },
    { id: 8, max: 5 * MINUTE },
];
