import { texts } from "../../core/texts";

/** Texts of the arena. */
export const SoloText = texts({
    HELP: 816,
    STANDING: 817,
    ASK_CHALLENGE: 820,
    HOURS: 821,
    SEASON: 913,
});
