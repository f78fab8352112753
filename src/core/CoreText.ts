import { texts } from "./texts";

/** Units of time and what shows while files load. */
export const CoreText = texts({
    LOADING_APP: 16,
    LOADING_WEB: 17,
    DAYS: 19,
    AND_HOURS: 20,
    AND_MINUTES: 21,
    SECONDS: 22,
    HOURS: 23,
    MINUTES: 24,
    TEN_THOUSAND: 440,
});
