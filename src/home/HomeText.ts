import { texts } from "../core/texts";

/** Texts of the town that belong to no window of its own. */
export const HomeText = texts({
    NOTHING_TO_RESET: 186,
    SCORE: 321,
    SCORE_TODAY: 322,
    NEXT_FEATURE: 347,
});
