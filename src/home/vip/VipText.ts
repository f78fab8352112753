import { texts } from "../../core/texts";

/** Texts of the VIP window. */
export const VipText = texts({
    LEVEL_NEEDS: 281,
    LEVEL: 503,
    NEXT_LEVEL: 508,
    HIGHEST: 509,
    LEVEL_TOO_LOW: 639,
});
