import { texts } from "../../core/texts";

/** Texts of equipment and gems. */
export const EquipText = texts({
    SPECIAL_GEM: 112,
    GEM_OF: 113,
    FORGE_LEVEL: 130,
    OPEN_SOCKET: 133,
    PUT_GEM: 134,
    TAKE_GEM: 135,
    FORGE_FAILED: 288,
    QUALITY_FAILED: 289,
    SOCKET_LEVEL: 292,
    SOCKET: 294,
    SOCKET_TAKES: 356,
    NOTHING_WORN: 485,
    SLOT_EMPTY: 486,
    WEAR_LEVEL: 487,
    FORGE_HERO_LEVEL: 488,
    BODY_PART: 492,
    MAKE_LEVEL: 788,
    MADE: 789,
    RATING_ROSE: 903,
    NOTHING_BETTER: 942,
    FORGE: 911,
    RAISE_QUALITY: 912,
});
