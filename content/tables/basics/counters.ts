import { Countdown } from "../../../src/config/ids/Countdown";
import { Counter } from "../../../src/config/ids/Counter";
import { Feature } from "../../../src/config/ids/Feature";
import type { MarkInforVORow } from "../../../src/config/progress/MarkInforVO";
import type { TimeInforVORow } from "../../../src/config/progress/TimeInforVO";

/** Counters that are reset each day, with their daily maximum (0 = no limit). */
const DAILY: Record<number, number> = {
    [Counter.TAXES]: 4,
    [Counter.BIRD_FIGHTS]: 5,
    [Counter.ENERGY_PURCHASES]: 3,
    [Counter.FREE_DRAWS]: 1,
    [Counter.GOLD_PURCHASES]: 8,
    [Counter.ESCORTS]: 3,
    [Counter.ESCORT_REFRESHES]: 5,
    [Counter.ERRAND_RUNS]: 5,
    [Counter.FARWAR_ENTRIES]: 3,
    [Counter.DIG_SPEEDUPS]: 10,
    [Counter.FREE_ENERGY]: 2,
    [Counter.POWER_RANK_REWARD]: 1,
    [Counter.MONTH_CARD_CLAIM]: 1,
    [Counter.FOREVER_CARD_CLAIM]: 1,
    /** The doubled top-ups are available again each week. */
    [Counter.DOUBLED_TOP_UPS]: 3,
    [Counter.PAID]: 0,
    [Counter.DUEL_SCORE]: 0,
    [Counter.DUEL_ENTRIES]: 10,
    [Counter.DUEL_SHOP_REFRESHES]: 10,
    [Counter.DUEL_PURCHASES]: 5,
    [Counter.DUEL_WINS]: 0,
    [Counter.SHEEP_RESULTS]: 1,
    [Counter.FREE_ROULETTE]: 1,
    [Counter.UNION_DONATIONS]: 3,
    [Counter.BOSS_DAMAGE]: 0,
    [Counter.BOSS_FIGHTS]: 2,
    [Counter.BOSS_CHEST]: 1,
    [Counter.HELL_RANK_REWARD]: 1,
    [Counter.PET_RANK_REWARD]: 1,
    [Counter.ALTAR_1_RUNS]: 2,
    [Counter.ALTAR_2_RUNS]: 1,
    [Counter.ALTAR_3_RUNS]: 1,
    [Counter.PARTY_GIFT]: 1,
    [Counter.SOLO_SCORE]: 0,
};

/** Counters that are never reset, with their maximum (0 = none). */
const LASTING: Record<number, number> = {
    /** Ten-draws without a hero of the highest rarity, after which the next one is sure to have one. */
    [Counter.TEN_DRAWS]: 5,
    [Counter.FIRST_TEN_DRAW]: 1,
    [Counter.SEA_TREASURES]: 0,
    [Counter.SECRET_ROOM_CHEST]: 1,
    [Counter.BIRD_FIGHTS_WON]: 0,
    [Counter.VIP_EXP]: 0,
    [Counter.SHEEP_REGION]: 0,
    [Counter.SHEEP_SCORE]: 0,
    [Counter.PRACTICE_LEVELS]: 4,
    [Counter.FIRST_PAY_GIFT]: 1,
    [Counter.FAILED_CATCHES]: 0,
    /** The length of the first week's events in seconds. */
    [Counter.SEVEN_DAYS_SECONDS]: 7 * 24 * 3600,
    /** Number of new divination boards after which one is sure to hold a wanted hero. */
    [Counter.DIVINE_REFRESHES]: 4,
    [Counter.DAYS_PLAYED]: 0,
    [Counter.NEXT_AREA_GUIDE]: 1,
    [Counter.REALM_OPENED]: 1,
};

const rows = (counters: Record<number, number>, daily: number): MarkInforVORow[] =>
    Object.entries(counters).map(([id, max]) => ({ id: Number(id), max, daily }));

export const mark: MarkInforVORow[] = [...rows(DAILY, 1), ...rows(LASTING, 0)].sort((a, b) => a.id - b.id);

const MINUTE = 60;
const HOUR = 3600;

export const time: TimeInforVORow[] = [
    // it starts again one second after it is full, so exactly every five minutes
    { id: Countdown.ENERGY, max: 5 * MINUTE - 1, loop: 1, offline: 1 },
    { id: Countdown.DIVINE_HEROES, max: 6 * HOUR, open: Feature.PAYMENT, loop: 1, offline: 1 },
    { id: Countdown.PROBE, max: 4 * HOUR, open: Feature.MANSION, loop: 1, offline: 1 },
    { id: Countdown.DIVINE_SHOP, max: 8 * HOUR, open: Feature.PAYMENT, loop: 1, offline: 1 },
    { id: Countdown.ERRANDS, max: 8 * HOUR, open: Feature.ERRANDS, loop: 1, offline: 1 },
    { id: Countdown.DUEL_RIVALS, max: 10 * MINUTE, open: Feature.DUEL, loop: 1, offline: 1 },
    { id: Countdown.TROUBLE, max: HOUR, open: Feature.MANSION, loop: 1, offline: 1 },
    { id: Countdown.TIME_BOX, max: 5 * MINUTE },
];
