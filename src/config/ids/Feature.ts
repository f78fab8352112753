import { type ID, ids } from "../../core/ids";

/** What opens with the floors of the hell tower. */
export type Feature = ID<"unlock">;

export const Feature = ids("unlock", {
    BATTLE_PACK: 1,
    MANSION: 2,
    FORGE: 3,
    GEMS: 4,
    REFINE: 5,
    SLOT_QUALITY: 6,
    FEED_HEROES: 8,
    TRAIN_TROOPS: 9,
    VISCUS: 10,
    OFFICES: 11,
    WANTED: 12,
    TAVERN: 13,
    ERRANDS: 14,
    /** The mall, and with it divination. */
    PAYMENT: 15,
    BIRDS: 16,
    ESCORT: 20,
    GRAILS: 21,
    PHONE: 23,
    CONSULT: 25,
    RANKS: 28,
    DUEL: 29,
    UNION: 30,
    PETS: 31,
    BOSS: 35,
    INGOT_SHOP: 36,
    WORLD: 37,
    SOLO: 39,
    FJZ: 44,
    MAZE: 45,
});
