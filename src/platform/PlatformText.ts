import { texts } from "../core/texts";

/** What payment channels tell the player. */
export const PlatformText = texts({
    CONFIRM_PAID: 28,
    PAY_FAILED: 602,
    PAY_CLOSED: 822,
});
