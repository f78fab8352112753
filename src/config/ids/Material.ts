import { ids, type RowID } from "../../core/ids";

/** What gather points on the battlefield yield. */
export type Material = RowID<"battle_gather.type">;

export const Material = ids("battle_gather.type", { WOOD: 1, ORE: 2 });

/** The gather points of the tutorial. */
export type GatherPoint = RowID<"battle_gather">;

export const GatherPoint = ids("battle_gather", { LESSON_WOOD: 1, LESSON_ORE: 12 });
