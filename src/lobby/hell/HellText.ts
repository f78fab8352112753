import { texts } from "../../core/texts";

/** Texts of the tower of floors. */
export const HellText = texts({
    FLOOR: 691,
    FLOOR_OPENS: 741,
    TEAM_HELP: 743,
    NO_TEAM: 744,
    ASK_INCOMPLETE: 745,
    CHOOSE_TEAM: 746,
    HERO_EXP: 748,
});
