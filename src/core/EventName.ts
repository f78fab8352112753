/** The events of the event bus; a comment names the type of their data, if any. */
export const EventName = {
    /** The day has turned, and everything that counts by the day has begun anew. */
    NEW_DAY: "NEW_DAY",
    REFRESH_ASSET: "REFRESH_ASSET",
    /** Opens the screen that refills energy. */
    REFILL_ENERGY: "REFILL_ENERGY",
    REFRESH_BIRD: "REFRESH_BIRD",
    REFRESH_DIG: "REFRESH_DIG",
    REFRESH_RED_DOT: "REFRESH_RED_DOT",
    REFRESH_MANA: "REFRESH_MANA",
    /** `NpcVO` */
    REFRESH_FEEL: "REFRESH_FEEL",
    REFRESH_FUBEN: "REFRESH_FUBEN",
    REFRESH_GRAIL: "REFRESH_GRAIL",
    REFRESH_UNION: "REFRESH_UNION",
    /** `Setting` */
    REFERSH_OPTION: "REFERSH_OPTION",
    REFREASH_PRACTICE: "REFREASH_PRACTICE",
    /** `Countdown` */
    REFRESH_TIME: "REFRESH_TIME",
    /** `Good` */
    REFRESH_QUICK: "REFRESH_QUICK",
    /** `PlacedHero[]` */
    BARRACK_HERO_ADD: "BARRACK_HERO_ADD",
    /** `BarrackObj` */
    BARRACK_HERO_DEAD: "BARRACK_HERO_DEAD",
    /** `BaseRole`, the soldier */
    BARRACK_TRAIN: "BARRACK_TRAIN",
    BARRACK_TRAIN_START: "BARRACK_TRAIN_START",
    /** `BaseRole` */
    CREATE_BOSS: "CREATE_BOSS",
    /** `BaseRole` */
    ROLE_DEAD: "ROLE_DEAD",
    /** `Gathered` */
    GATHERING: "GATHERING",
    RELEASE_HERO_SKILL: "RELEASE_HERO_SKILL",
    RELEASE_LORD_SKILL: "RELEASE_LORD_SKILL",
    RELEASE_PACK: "RELEASE_PACK",
    /** The number of the wave, from 1. */
    WAVE_OUT: "WAVE_OUT",
    /** Seconds. */
    PACK_JIANG_JUN_LING: "PACK_JIANG_JUN_LING",
    PACK_SNEER: "PACK_SNEER",
    /** Seconds. */
    PACK_PAUSE_WAVE: "PACK_PAUSE_WAVE",
    /** `Arrival` */
    TD_ARRIVED: "TD_ARRIVED",
    FJZ_REFRESH_BAG: "FZJ_REFRESH_BAG",
    /** `FriendData` */
    FRIEND_STATUS: "FRIEND_STATUS",
    FRIEND_APPLY: "FRIEND_APPLY",
} as const;
