import { texts } from "../core/texts";

/** What the battlefield tells the player. */
export const BattleText = texts({
    BUILDING_WAKES: 108,
    BUILD_SECONDS: 121,
    WAVES_PAUSED: 139,
    HERO_FALLEN: 229,
    SKILL_BLOCKED: 230,
    NO_TARGET: 231,
    TEAM_LOYALTY_LOST: 388,
    WAVE_EARLY: 475,
    WAVE_WAITS: 476,
    BEATEN: 909,
    TRAIN_MORE: 975,
    TOWN_WAITS: 977,
});
