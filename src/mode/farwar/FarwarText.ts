import { texts } from "../../core/texts";

/** Texts of the guild war. */
export const FarwarText = texts({
    HELP: 712,
    STAGE: 714,
    ASK_BUY_ENTRY: 715,
    FREE_ENTRIES: 716,
    ENTRIES_LEFT: 717,
    REWARD_STAGES: 718,
    UNION_STAGES: 719,
    ASK_TAKE_OVER: 908,
});
