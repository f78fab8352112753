import { texts } from "../../core/texts";

/** Texts of the daily duels. */
export const DuelText = texts({
    ATTEMPTS_REMAIN: 417,
    HOURS: 451,
    CHOOSE_MAIN: 452,
    NEW_RIVALS_IN: 453,
    CHOOSE_RIVAL: 454,
    NO_RIVAL: 455,
    STANDING: 456,
    POWER: 457,
    CHOOSE_SECOND: 458,
    ASK_INCOMPLETE: 459,
    TEAM_POWER: 462,
    HELP: 463,
    ASK_BUY_FIGHTS: 468,
    ASK_NEW_RIVALS: 469,
    WINS_TODAY: 470,
    BOX_WINS: 471,
    RIVAL_POWER: 728,
});
