import { texts } from "../../core/texts";

/** Texts of the boss that all players fight. */
export const BossText = texts({
    STANDING: 655,
    NO_FIGHTS_LEFT: 656,
    HOURS: 657,
    DEFEATED: 658,
    KILL_REWARD: 682,
    STILL_STANDS: 812,
});
