import { texts } from "../../core/texts";

/** Texts of the drill ground. */
export const PracticeText = texts({
    HELP: 406,
    PLACE_OPENS: 534,
    LEVEL: 535,
    EXP_PER_MINUTE: 536,
    ASK_REST: 539,
    ASK_SWAP_LEVELS: 540,
    NO_SWAP: 801,
});
