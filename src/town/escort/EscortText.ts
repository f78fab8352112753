import { texts } from "../../core/texts";

/** Texts of the escorts. */
export const EscortText = texts({
    RUNS_LEFT: 323,
    NO_RUNS_LEFT: 325,
    NO_CHANGES_LEFT: 326,
    GOODS_LEFT: 330,
    ARRIVED: 332,
    ON_THE_WAY: 333,
    SEND_ME: 334,
    VASSALS_NEEDED: 335,
    MINUTES: 336,
    ASK_CALL_BACK: 338,
    ALL_AWAY: 423,
    ASK_HURRY: 738,
    FREE_VASSALS: 763,
    PLACE_CLOSED: 926,
});
