import { texts } from "../core/texts";

/** Texts of the shops and workshops. */
export const TownText = texts({
    NPC_FAVOUR: 233,
    ASK_BUY_GOODS: 317,
    FAVOUR_GAIN: 318,
    ASK_MAKE_ALL: 320,
    GRAILS_MISSING: 341,
    GRAIL_MADE: 342,
    GRAIL_FAILED: 343,
    NOT_FOR_SALE_YET: 627,
    MAKE_GRAIL: 920,
});
