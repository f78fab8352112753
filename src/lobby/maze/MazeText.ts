import { texts } from "../../core/texts";

/** Texts of the maze. */
export const MazeText = texts({
    FLOOR_CLOSED: 18,
    ASK_BUY_STEPS: 262,
    STEPS_LEFT: 521,
    STEPS_NEEDED: 522,
    ASK_SEVERAL_ENEMIES: 523,
    ASK_NOTHING_THERE: 524,
    CHOOSE_CELL: 525,
    FLOOR: 526,
    TOO_FEW_STEPS: 527,
    FLOOR_CLEARED: 530,
});
