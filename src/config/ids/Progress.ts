/*
 * Names the numbers that tell goals apart for achievements, daily tasks, the first seven days,
 * guild tasks and main tasks. Each list is tied to its own table or column and numbered
 * independently, so the same goal can have a different number in each.
 */
import { type ID, ids, type RowID } from "../../core/ids";

/** What achievements count; the first digit is their tab. */
export type HonorGoal = ID<"honor.func_type">;

/**
 * MAZE_FLOOR, 307, thus belongs to tab 3. Numbers skip in places, as from 401 to 403.
 */
export const HonorGoal = ids("honor.func_type", {
    GIFT_TO_HERO: 100,
    GOVERNOR_APPOINTED: 101,
    TAX: 102,
    BIRD_CATCH: 103,
    ESCORT: 104,
    TEN_DRAW: 105,
    INGOTS_GAINED: 106,
    HERO_STARS: 200,
    NPC_FAVOUR: 201,
    LORD_LEVEL: 202,
    TALENT: 203,
    FORGE: 204,
    GEM: 205,
    TRAINING: 206,
    FASHION: 207,
    BATTLE_WON: 300,
    BATTLE_LOST: 301,
    MISSION: 302,
    AREA_STARS: 303,
    ALL_STARS: 304,
    BIRD_FIGHT_WON: 305,
    FJZ_STAGE: 306,
    MAZE_FLOOR: 307,
    SEA_TREASURE: 308,
    SLD: 309,
    SLYJ: 310,
    JXT: 311,
    BIRD_COOKED: 400,
    GOVERNOR_DISMISSED: 401,
    PORTRAIT_POKED: 403,
    BIRD_FIGHT_LOST: 404,
    PHONE_CALL: 405,
    GRID_LOW_SCORE: 407,
    COUNTED_OUT: 408,
    WALKER_POKED: 409,
});

/** The tasks of the day. */
export type DailyGoal = ID<"daily">;

/**
 * Tied to the daily table itself, not to a func_type column like the other goal lists here.
 */
export const DailyGoal = ids("daily", {
    SAVE: 1,
    HERO_LEVEL: 2,
    FORGE: 3,
    TAX: 4,
    PROBE: 5,
    ENERGY: 6,
    MISSION: 7,
    TRAINING: 8,
    TAVERN: 9,
    SHOP: 10,
    CRAFT: 11,
    BIRD_FIGHT: 12,
    ESCORT: 13,
    DIVINE: 14,
    PAYMENT: 15,
    QUIZ: 16,
    HERO_TRIAL: 17,
});

/** What the first seven days count. */
export type SevenGoal = ID<"seven.func_type">;

/**
 * FJZ_STAGE is 6 here but 306 in HonorGoal, so values of the two lists must not be mixed.
 */
export const SevenGoal = ids("seven.func_type", {
    ENEMY_DEAD: 1,
    HERO_SKILL: 2,
    BATTLE_GOOD: 3,
    TEN_BEST_HEROES: 4,
    SEA_TREASURE: 5,
    FJZ_STAGE: 6,
    MAZE_FLOOR: 7,
    DIVINE: 8,
    BIRD_FIGHT_WON: 9,
    BIRD_ARENA_WON: 10,
    DUEL_WON: 11,
    GRAILS: 12,
    GOOD_ESCORT: 13,
    VIP_EXP: 14,
    NPC_FAVOUR: 15,
});

/** What a guild's tasks count. */
export type UnionGoal = ID<"union_task.func_type">;

/**
 * ESCORT is 8 here, 13 in DailyGoal and 16 in TaskGoal.
 */
export const UnionGoal = ids("union_task.func_type", {
    DONATION: 1,
    RICHEST_DONATION: 2,
    SHOP: 3,
    ENERGY: 4,
    REFINE: 5,
    HERO_TRIAL: 6,
    TRAINING: 7,
    ESCORT: 8,
});

/** What the main tasks ask for. */
export type TaskGoal = ID<"task.func_type">;

/**
 * HERO_TRIAL is 14 here but 6 in UnionGoal.
 */
export const TaskGoal = ids("task.func_type", {
    HELL_FLOOR: 1,
    TALENT: 2,
    DIVINE_OPENED: 3,
    SHOP: 4,
    HERO_SKILL: 5,
    DAILY_CHEST: 6,
    BIRD_CATCH: 7,
    WANTED: 8,
    BIRD_LEVEL: 9,
    CONSULT_OPENED: 10,
    TROOPS_TRAINED: 11,
    QUIZ: 12,
    HONOR: 13,
    HERO_TRIAL: 14,
    REFINE: 15,
    ESCORT: 16,
    GEM: 17,
    SLOT_QUALITY: 18,
    VISCUS: 19,
    MISSION: 20,
});

/** Achievements that screens ask for by name. */
export type Honor = RowID<"honor">;

/**
 * 142 is a row's id, not a func_type, so its first digit names no tab.
 */
export const Honor = ids("honor", { SECRET_ROOM_WINS: 142 });
