import { texts } from "../../core/texts";

/** Texts of the bird arena. */
export const BirdPkText = texts({
    HELP: 660,
    STANDING: 662,
    WON: 665,
    LOST: 666,
    WON_SEGMENT: 667,
    TIRED: 668,
    ASK_FEED: 669,
    NOT_HUNGRY: 671,
    NO_BIRD_LEFT: 672,
    BANNED: 674,
});
