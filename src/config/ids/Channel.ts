import { ids, type RowID } from "../../core/ids";

/** Where players come from. */
export type Channel = RowID<"channel">;

export const Channel = ids("channel", {
    /** Accounts of our own. */
    OWN: 0,
    TAP: 100,
    RZ: 200,
});
