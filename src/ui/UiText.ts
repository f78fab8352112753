import { texts } from "../core/texts";

/** Texts of the shared frames, items and effects. */
export const UiText = texts({
    GAINED_FROM: 128,
    LACK: 214,
    LEFT: 274,
    CHANCE_FULL: 286,
    CONNECTING: 300,
    ASK_BUY_GOOD: 548,
});
