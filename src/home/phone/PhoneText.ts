import { texts } from "../../core/texts";

/** Texts of the lord's phone. */
export const PhoneText = texts({
    MORNING: 149,
    AFTERNOON: 150,
    DIALLING: 189,
    NO_SUCH_NUMBER: 190,
    OUT_OF_REACH: 191,
    CONNECTED: 192,
    HUNG_UP: 193,
    DAY: 194,
    SIGN_MONTH: 195,
    DAYS_SIGNED: 196,
    MISSED_DAYS_SIGNED: 199,
    ASK_SIGN_MISSED: 319,
    ENEMY_SKILL: 755,
    ENEMY_NO_SKILL: 756,
    MAIL_LEFT: 918,
});
