import { ids, type RowID } from "../../core/ids";

/** Rewards that code gives by itself; the others stand in the rows that give them. */
export type Reward = RowID<"reward">;

export const Reward = ids("reward", {
    FIRST_PAY_GIFT: 4,
    ROULETTE: 5,
    SECRET_ROOM_CHEST: 6,
    SECRET_ROOM_FIRST_WIN: 7,
    MONTH_CARD: 8,
    FOREVER_CARD: 9,
    REALM_GATE: 10,
    PARTY_DAILY_GIFT: 2120,
});

/** Drops that code draws by itself. */
export type Drop = RowID<"drop">;

export const Drop = ids("drop", {
    DRAW_PLAIN: 1,
    DRAW_BETTER: 2,
    DUEL_WON: 3,
    DUEL_LOST: 4,
    GRID_LOW: 5,
    GRID_MIDDLE: 6,
    GRID_HIGH: 7,
    SHEEP: 8,
    BIRD_FIGHT: 96,
    DIG: 106,
});
