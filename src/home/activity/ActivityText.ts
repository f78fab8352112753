import { texts } from "../../core/texts";

/** Texts of the activities and offers. */
export const ActivityText = texts({
    OFFER_LEFT: 553,
    ROULETTE_TIME: 554,
    FROM_TO: 555,
    FREE_TURNS: 556,
    TURN_PRICE: 557,
    ROULETTE_EMPTY: 558,
    PAY_TIME: 560,
    PRICE: 561,
    GRID_SCORE: 595,
    GRID_NO_SCORE: 596,
    GRID_HELP: 597,
    GRID_REWARDS: 598,
    GRID_HEARTS_GONE: 599,
    GRID_TOTAL: 600,
    FIRST_GIFT_HERO: 601,
    FRESH_LEFT: 603,
    ONLINE_READY: 733,
    ONLINE_TOO_EARLY: 734,
    SEVEN_LEFT: 735,
    ACTIVITY_OVER: 736,
    PARTY_DAYS: 798,
    PARTY_DAY: 799,
    PARTY_TIME: 800,
});
