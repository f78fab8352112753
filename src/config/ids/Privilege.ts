/*
 * Names the kinds of VIP benefit by their numbers in the vip_func table, under one name for type
 * and value.
 */
import { type ID, ids } from "../../core/ids";

/** What VIP levels give more of. */
export type Privilege = ID<"vip_func">;

/**
 * The numbers have gaps, such as 102 to 104, so an entry's position doesn't give its id.
 */
export const Privilege = ids("vip_func", {
    AUTO_GATHER: 1,
    ENERGY_PURCHASES: 100,
    BATTLE_EXP: 101,
    BIRD_FIGHTS: 102,
    DIVINE_OFFERS: 104,
    ESCORTS: 105,
    ESCORT_REFRESHES: 106,
    LUCKY_DRAWS: 107,
    LUCKY_TOKENS: 108,
    ERRAND_DISCOUNT: 109,
    WANTED_TASKS: 110,
    FJZ_ENERGY: 201,
    QUIZ_ENTRIES: 202,
    DUEL_ENTRIES: 203,
    TRIAL_RENEWALS: 204,
    SEA_MOVES: 205,
    MAZE_STEPS: 206,
    SLD_ENTRIES: 207,
    SLYJ_ENTRIES: 208,
    JXT_ENTRIES: 209,
    EQUIP_BAG: 210,
    ALTAR_1_RUNS: 211,
    ALTAR_2_RUNS: 212,
    ALTAR_3_RUNS: 213,
    JBC_ENTRIES: 216,
    BLC_AND_LFZD_ENTRIES: 217,
    CLSL_ENTRIES: 219,
});
