import { texts } from "../../core/texts";

/** Texts of the treasures that heroes carry. */
export const GrailText = texts({
    HERO_LEVEL_LOW: 344,
    LEVEL: 364,
    STEP_FAILED: 546,
    OTHER_ATTRIBUTE: 547,
});
