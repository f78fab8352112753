import { texts } from "../core/texts";

/** What skills tell the player. */
export const SkillText = texts({
    POISON_SPREAD: 234,
    BLESSINGS_GONE: 235,
    CURSES_GONE: 236,
    CHARGED: 237,
    USED_UP: 316,
    NO_FREE_HERO: 368,
    STRUCK_DEAD: 394,
    TAP_ONLY: 902,
    DRAG_ONLY: 925,
    NOTHING_TO_BUILD: 971,
    NO_MORE_WAVES: 972,
    NOBODY_TO_KEEP: 973,
});
