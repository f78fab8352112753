import { texts } from "../../core/texts";

/** Texts of the town defence. */
export const FjzText = texts({
    LACKS_MATERIAL: 380,
    WOOD: 381,
    ORE: 382,
    CHOOSE_FOR_STAND: 383,
    RANGE: 389,
    SAME_SILK: 390,
    NO_MEDICINE: 391,
    BETTER_SILK: 392,
    SILK_FULL: 393,
    CHOOSE_FOR_TOWN: 444,
});
