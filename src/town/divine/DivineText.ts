import { texts } from "../../core/texts";

/** Texts of the fortune teller. */
export const DivineText = texts({
    SURE_AFTER: 264,
    CHANCE: 265,
    SURE_NEXT: 266,
    NEW_HEROES_IN: 267,
    NEW_GOODS_IN: 268,
    POINTS: 269,
    TELLING_FAILED: 270,
    TELLING_RIGHT: 271,
    SEE_WHO_CAME: 272,
    HELP: 273,
    ASK_TELL_TEN: 484,
    TELL_FORTUNE: 541,
    DRAW_LOTS: 542,
    DRAW_BY_TICKET: 753,
    DRAW_ONE: 754,
});
