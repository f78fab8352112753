import { texts } from "../../core/texts";

/** Texts of the collection of heroes. */
export const BookText = texts({
    RARITY: 125,
    COLLECTED: 254,
    HELP: 477,
    ASK_COLLECT_ALL: 531,
    NOTHING_TO_COLLECT: 532,
});
