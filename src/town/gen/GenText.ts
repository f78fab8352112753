import { texts } from "../../core/texts";

/** Texts of the errands. */
export const GenText = texts({
    NEW_ERRANDS_IN: 350,
    HELP: 351,
    RUN: 352,
    RUN_TOMORROW: 353,
    ALL_DONE: 354,
    DONE: 398,
});
