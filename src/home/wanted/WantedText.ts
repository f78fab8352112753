import { texts } from "../../core/texts";

/** Texts of the wanted board. */
export const WantedText = texts({
    HELP: 395,
    ASK_REFRESH: 396,
    NOTHING_TO_REFRESH: 397,
    VASSALS_NEEDED: 770,
});
