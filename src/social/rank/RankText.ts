import { texts } from "../../core/texts";

/** Texts of the leaderboards. */
export const RankText = texts({
    MY_POWER_RANK: 409,
    MY_HELL_RANK: 750,
    HELL_FLOOR: 751,
    PET_HELP: 771,
    MY_PET_RANK: 772,
});
