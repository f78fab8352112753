import { texts } from "../../core/texts";

/** Texts of the bag. */
export const DepotText = texts({
    SELL: 151,
    RESOLVE: 153,
    TOO_FEW_TOKENS: 277,
    HERO_SERVES: 278,
    HERO_JOINS: 280,
    ASK_TOKENS_INSTEAD: 432,
    ASK_CHOOSE_HERO: 433,
    GEAR_QUALITIES: 499,
    NO_SUCH_EQUIP: 500,
    NO_SUCH_TOKENS: 502,
    LOCKED_NO_RESOLVE: 623,
    USE_LEVEL: 624,
    GRAIL_OWNED: 625,
    GRAIL_RECEIVED: 626,
    LOCKED: 637,
    TOKENS_OF: 652,
    LOCKED_NO_SALE: 680,
    LEVEL_RANGES: 723,
    STARS: 794,
    FILTERS: 795,
    ATTRIBUTES: 796,
    HIGH_STARS: 797,
});
