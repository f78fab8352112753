import { ids, type RowID } from "../../core/ids";

/** The leaderboards, by the numbers under which scores are sent. */
export const Board = {
    POWER: 0,
    DUEL: 1,
    BOSS: 2,
    BIRD: 3,
    FJZ: 4,
    MAZE: 5,
    HELL: 6,
    PETS: 7,
    SOLO: 8,
} as const;

export type Board = (typeof Board)[keyof typeof Board];

/** The leaderboards whose ranks are rewarded. */
export type RankReward = RowID<"server_rankreward.type">;

export const RankReward = ids("server_rankreward.type", {
    POWER: 1,
    BIRD: 2,
    HELL: 3,
    PETS: 4,
    DUEL: 100,
    BOSS: 200,
    SOLO: 300,
});
