import { ids, type RowID } from "../../core/ids";

/** Talents of the lord that battles ask for. */
export type Talent = RowID<"mansion_talent">;

export const Talent = ids("mansion_talent", {
    QUICK_ORE: 13,
    QUICK_WOOD: 14,
    MORE_MANA: 15,
});
