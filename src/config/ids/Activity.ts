/*
 * Names the activity ids, such as 1 for the roulette, as a type and constant together.
 */
import { type ID, ids } from "../../core/ids";

/** Events with their own dates. */
export type Activity = ID<"activity_time">;

export const Activity = ids("activity_time", {
    ROULETTE: 1,
    PAY_REWARD: 2,
    GRID_BOX: 3,
    OUTSIDE_PAGE: 4,
    PARTY: 5,
    HELL_GROW: 6,
    BIRD_ARENA: 100,
    SOLO_SEASON: 200,
});
