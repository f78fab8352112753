import { type ID, ids } from "../../core/ids";

/** The townspeople of the two streets. */
export type Npc = ID<"npc">;

export const Npc = ids("npc", {
    TAVERN: 100,
    ERRANDS: 101,
    DIVINER: 102,
    BIRDS: 103,
    DIG: 104,
    SHOP: 200,
    CRAFT: 201,
    ESCORT: 202,
    FORGE: 203,
    PRACTICE: 204,
});

/** What townspeople do for a lord whom they like. */
export type Favour = ID<"npc_feel.func_type">;

export const Favour = ids("npc_feel.func_type", {
    BATTLE_BONUS: 1,
    SOONER_SURE_HERO: 4,
    LUCKY_DRAWS: 5,
    MORE_HEROES: 6,
    LUCKY_TOKENS: 7,
    ERRAND_DISCOUNT: 9,
    BIRD_PLACES: 10,
    BIRD_FIGHTS: 11,
    SHOP_GOODS: 13,
    RECIPES: 14,
    ESCORT_PLACES: 15,
    ESCORT_RUNS: 16,
});
