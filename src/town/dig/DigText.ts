import { texts } from "../../core/texts";

/** Texts of the treasure hunt. */
export const DigText = texts({
    HELP: 399,
    MAPS_MISSING: 401,
    HURRY_PRICE: 402,
    TIME_LEFT: 403,
    ASK_HURRY: 404,
});
