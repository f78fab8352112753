import { type ID, ids } from "../../core/ids";

/** The countdowns of the game's clock. */
export type Countdown = ID<"time">;

export const Countdown = ids("time", {
    ENERGY: 1,
    DIVINE_HEROES: 2,
    PROBE: 3,
    DIVINE_SHOP: 4,
    ERRANDS: 5,
    DUEL_RIVALS: 6,
    TROUBLE: 7,
    TIME_BOX: 8,
});
