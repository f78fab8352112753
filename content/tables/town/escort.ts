/*
 * Computes sixteen escort cargoes and their drops from four grades. The id alone decides the
 * grade, and the grade picks the line of GRADES, the line of LOADS and the gold, so these two
 * lists must stay equally long and in the same order.
 */
import type { EscortInforVORow } from "../../../src/config/town/EscortInforVO";
import { BASE, byLevel, draws, dropping, sure } from "../cells";

/** By grade, from one cart to ten: larger loads take longer and have more incidents on the way. */
const GRADES = [
    { team: 1, time: 20, affair: 2, rate: 30, reduce_min: 3, reduce_max: 10 },
    { team: 1, time: 60, affair: 3, rate: 35, reduce_min: 3, reduce_max: 10 },
    { team: 2, time: 150, affair: 4, rate: 40, reduce_min: 4, reduce_max: 10 },
    { team: 3, time: 300, affair: 5, rate: 45, reduce_min: 5, reduce_max: 10 },
];

/**
 * One list for each grade. The first numbers are not percentages: those of the lowest grade add up
 * to 140.
 */
const LOADS = [
    draws([20, "TICKET", 1], [30, "MAP_WEST", 1], [50, "WOOD_BOX", 1, 2], [40, "BAIT", 2, 5]),
    draws([35, "TICKET", 1], [35, "MAP_WEST", 1], [50, "WOOD_BOX", 2, 3], [20, "IRON_BOX", 1]),
    draws([50, "TICKET", 1], [40, "MAP_WEST", 1, 2], [40, "IRON_BOX", 1, 2], [20, "PURSE", 2, 4]),
    draws([50, "TICKET", 1, 2], [40, "MAP_WEST", 1, 2], [40, "IRON_BOX", 2, 3], [15, "GOLD_BOX", 1]),
];

/** Sixteen kinds of cargo, four of each grade. */
export const [escort, drop] = dropping<EscortInforVORow>(
    BASE.escort,
    byLevel(16, id => {
        // Ids 1 to 4 give grade 0, and 13 to 16 give grade 3.
        const level = Math.floor((id - 1) / 4);
        // Grows with the square: 2000 for grade 0, 32000 for grade 3. It is the lower bound, and
        // the upper one is double.
        const gold = 2000 * (level + 1) ** 2;
        return {
            id,
            icon: id,
            level,
            ...GRADES[level],
            loot: { amount: level < 2 ? 1 : 2, reward: sure("GOLD", gold, 2 * gold), list: LOADS[level] },
        };
    }),
);
