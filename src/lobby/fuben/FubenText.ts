import { texts } from "../../core/texts";

/** Texts of the dungeon lobbies. */
export const FubenText = texts({
    ASK_NEW_CHALLENGERS: 203,
    WAVES: 385,
    NO_CHANCE_LEFT: 418,
    ASK_PAY_ENTRY: 636,
    RUIN: 642,
    RUIN_LEVEL: 645,
    MY_WAVE_RANK: 729,
    MY_MAZE_RANK: 730,
    WAVE_SCORE: 731,
    MAZE_SCORE: 732,
    RESET: 805,
    FLOOR: 806,
    CLSL_STAGE: 810,
    NO_PET_IN_BATTLE: 811,
    SWEEP_POWER: 814,
    SWEEP_PRICE: 815,
    SWEEP_LEVEL: 904,
    NO_CHALLENGER: 905,
});
