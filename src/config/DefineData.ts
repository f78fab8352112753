import { snum } from "../core/snum";
import { ArrayUtils } from "../core/utils/ArrayUtils";
import type { NeedVO } from "../model/good/NeedVO";
import { ParseUtils } from "./ParseUtils";

export interface DefineDataRow {
    key: string;
    value: string;
}

const whole = (value: string): snum => new snum(Number.parseInt(value, 10));
/** Numbers joined by "&", in cells. */
const cells = (value: string): snum[] => ArrayUtils.stringToSnumArr(value);
const numbers = (value: string): number[] => ArrayUtils.stringToNumArr(value);
/** One cost: good id&amount joined by "|". */
const cost = (value: string): NeedVO[] => ParseUtils.newGroupNeed(value);
/** Costs by level, joined by ";". */
const costs = (value: string): NeedVO[][] => ParseUtils.new2DNeed(value);

/** The known tunables and how each is read; any other key is a whole number. Prices "by count" keep their last entry. */
const KINDS = {
    /** Stat record of the secret room's guard, see ArgData. */
    ARG_SECRET_GUARD: cells,
    /** Free bird-duel searches a day, and the price of a further one. */
    BIRD_PK_SEARCH_NUM: whole,
    BIRD_PK_SEARCH_BUY: whole,
    /** Points per level of the lower bird&starting score and stake&least gain&least loss. */
    BIRD_PK_SCORE: cells,
    /** Tokens that complete a consultation and what it pays, by rarity. */
    CONSULT_NEED_TOKEN: cells,
    CONSULT_REWARD: cells,
    /** Offers drawn for the divination shop. */
    DEFAULT_DIVINE_SHOP_NUM: whole,
    /** Loyalty that heroes lose with a lost battle. */
    DEFAULT_LOYAL: whole,
    /** By count. */
    DIG_SPEED_NEED: cells,
    DIG_START_NEED: cost,
    /** seconds */
    DIG_TIME: whole,
    DIVINE_BUY_ONE: whole,
    DIVINE_BUY_TEN: whole,
    /** Divination items for one divination of a hero. */
    DIVINE_GUA_NEED: whole,
    /** Heroes of the guaranteed board. */
    DIVINE_SEARCH_LIST: cells,
    /** Hit point factors of troops&heroes of strength&agility&wisdom. */
    DUEL_ROLE_ARG: cells,
    /** By count, as is the next. */
    DUEL_SHOP_REFRESH_NEED: cells,
    DUEL_BUY_NEED: cells,
    DUEL_RESET_RIVAL_NEED: whole,
    /** Maze tickets of a new lord, and the price of another day's worth. */
    DEFAULT_DXC_NUM: whole,
    DXC_BUY_NUM: whole,
    ENERGY_MISSION: whole,
    ENERGY_HELL: whole,
    ENERGY_REALM: whole,
    /** By count. */
    ENERGY_BUY_NEED: cells,
    ESCORT_REFRESH_NEED: whole,
    /** By the escort's level. */
    ESCORT_SPEEDUP_NEED: cells,
    FARWAR_BUY_PRICE: whole,
    /** By rarity. */
    HERO_MAX_STAR: cells,
    /** By star. */
    HERO_MAX_LEVEL: cells,
    LORD_MAX_LEVEL: whole,
    /** Loyalty won by governing a town, and lost by being dismissed. */
    LOYAL_HIRE: whole,
    LOYAL_FIRE: whole,
    /** By socket, as is the next. */
    GEM_OPEN_LEVEL: cells,
    GEM_OPEN_NEED: cells,
    GEM_REMOVE_NEED: whole,
    /** By count. */
    GOLD_BUY_NEED: cells,
    /** Least&most of the gold roll. */
    GOLD_BUY_NUM: cells,
    /** By count. */
    MANSION_TAX_NEED: cells,
    MAX_PET_NUM: whole,
    /** For each missed day. */
    RESIGN_COST: whole,
    /** Factor on equipment, by the slot's quality. */
    EQUIP_QUALITY_ARG: cells,
    /** By star. */
    PET_MAX_LEVEL: cells,
    /** Entry i opens slot i. */
    PET_LATENT_NEED: cost,
    PRACTICE_LEVEL_NEED: costs,
    ROB_SWEEP_NEED: whole,
    ROULETTE_PRICE: whole,
    /** Free solo searches a day, and the price of a further one. */
    SOLO_SEARCH_NUM: whole,
    SOLO_BUY_NEED: whole,
    /** Starting score&least gain&least loss&win factor&loss factor. */
    SOLO_SCORE: cells,
    /** Points of a win&of a defeat. */
    SOLO_SEG_SCORE: cells,
    /** Hit point factors by main attribute. */
    SOLO_HERO_ARG: cells,
    /** The chain of time-box offers. */
    TIME_BOX_INDENT: numbers,
    WANTED_REFRESH_COST: whole,
    YHTX_BUY_NUM: whole,
};

export const DEFINE_KEYS = Object.keys(KINDS);

type Defines = { [key in keyof typeof KINDS]: ReturnType<(typeof KINDS)[key]> };

/** The game's tunable numbers, each under the name of its key. */
export const DefineData = {
    save(rows: readonly DefineDataRow[]): void {
        for (const { key, value } of rows) {
            const read = key in KINDS ? KINDS[key as keyof Defines] : whole;
            Object.assign(DefineData, { [key]: read(value) });
        }
    },
} as Defines & { save(rows: readonly DefineDataRow[]): void };
