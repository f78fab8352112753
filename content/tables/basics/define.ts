/*
 * Collects single game settings under their keys and turns them into rows of key and text. A value
 * is a number, a list joined by & or the result of a helper that writes goods, costs or a series.
 * All of them pass through the same conversion at the end, so the values here can stay readable
 * sums.
 */
import type { DefineDataRow } from "../../../src/config/DefineData";
import { costs, goods, numbers } from "../cells";
import { LORD_TOP_LEVEL } from "../curves";
import { enemy } from "../enemies";

/**
 * Durations such as DIG_TIME are in seconds, written as products: 4 * 3600 becomes "14400". The
 * lord's top level is also the last entry of PET_MAX_LEVEL, so changing that constant moves both
 * limits.
 */
const VALUES: Record<string, string | number> = {
    LORD_MAX_LEVEL: LORD_TOP_LEVEL,
    HERO_MAX_STAR: "6&8&10",
    HERO_MAX_LEVEL: "40&50&60&70&80&90&100&115&130&150&170",

    ENERGY_MISSION: 6,
    ENERGY_HELL: 6,
    ENERGY_REALM: 8,
    ENERGY_BUY_NEED: "50&50&100&100&150",
    GOLD_BUY_NEED: "10&10&20&20&40&40&60&80",
    GOLD_BUY_NUM: "6000&12000",

    DEFAULT_LOYAL: 1,
    LOYAL_HIRE: 5,
    LOYAL_FIRE: 10,
    CONSULT_NEED_TOKEN: "20&30&50",
    CONSULT_REWARD: "30&60&120",

    EQUIP_QUALITY_ARG: "1&1.15&1.35&1.6&1.9&2.3",
    GEM_OPEN_LEVEL: "1&20&40&60&80",
    GEM_OPEN_NEED: "1&3&8&15&30",
    GEM_REMOVE_NEED: 2000,

    DIVINE_BUY_ONE: 180,
    DIVINE_BUY_TEN: 1680,
    DIVINE_GUA_NEED: 10,
    DIVINE_SEARCH_LIST: "601&603&604&605&607",
    DEFAULT_DIVINE_SHOP_NUM: 6,

    DIG_TIME: 4 * 3600,
    DIG_START_NEED: goods("LAMP_OIL", 3, "GOLD", 5000),
    DIG_SPEED_NEED: "20&40&60&80&100",
    ESCORT_REFRESH_NEED: 10,
    ESCORT_SPEEDUP_NEED: "10&20&40&60",
    WANTED_REFRESH_COST: 10,
    MANSION_TAX_NEED: "1&1&2&3&4&5&6&8",
    ROB_SWEEP_NEED: 10,
    PRACTICE_LEVEL_NEED: costs(4, level => goods("GOLD", 20000 * level * level, "GRAIN", 100 * level, "TRAIN_ORDER", 20 * level)),

    DEFAULT_DXC_NUM: 20,
    DXC_BUY_NUM: 60,
    YHTX_BUY_NUM: 50,

    BIRD_PK_SEARCH_NUM: 5,
    BIRD_PK_SEARCH_BUY: 10,
    BIRD_PK_SCORE: "10&1000&20&10",

    DUEL_ROLE_ARG: "2&3&3&3.5",
    DUEL_BUY_NEED: "30&50&80&100",
    DUEL_RESET_RIVAL_NEED: 10,
    DUEL_SHOP_REFRESH_NEED: "10&20&30&50",

    SOLO_HERO_ARG: "3&3&3.5",
    SOLO_SCORE: "1000&20&10&0.2&0.1",
    SOLO_SEG_SCORE: "10&5",
    SOLO_SEARCH_NUM: 10,
    SOLO_BUY_NEED: 10,

    FARWAR_BUY_PRICE: 50,

    MAX_PET_NUM: 30,
    PET_MAX_LEVEL: numbers(11, star => [30, 40, 50, 60, 70, 80, 95, 110, 130, 150, LORD_TOP_LEVEL][star - 1]),
    PET_LATENT_NEED: goods("SPIRIT_KEY", 1, "SPIRIT_KEY", 2, "SPIRIT_KEY", 4, "SPIRIT_KEY", 7, "SPIRIT_KEY", 12),

    RESIGN_COST: 20,
    ROULETTE_PRICE: 50,
    TIME_BOX_INDENT: numbers(9, step => 300 + step),

    /** The guard of the secret room; he gets stronger with each visit. */
    ARG_SECRET_GUARD: enemy(346, 45),
};

/**
 * Rows keep the order in which the keys are written above. Numbers become text here, so 0.5 would
 * be stored as "0.5", and strings pass unchanged.
 */
export const define: DefineDataRow[] = Object.entries(VALUES).map(([key, value]) => ({ key, value: String(value) }));
