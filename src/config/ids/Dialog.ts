import { ids, type RowID } from "../../core/ids";

/** Dialogues that belong to a place in the game, not to a mission's row. */
export type Dialog = RowID<"dialog">;

export const Dialog = ids("dialog", {
    PROLOGUE_1: 1,
    PROLOGUE_2: 2,
    PROLOGUE_3: 3,
    EQUIP_GUIDE: 4,
    REALM_LOCKED: 5,
    GUIDE_START: 10,
    GUIDE_GATHERED: 11,
    GUIDE_TRAINED: 12,
    FIRST_CAPTURE: 21,
    FIRST_HELL: 23,
    SECRET_CHEST: 105,
    SECRET_CHEST_OPENED: 106,
    COLOURS_WON: 112,
    GATE_BROKEN: 113,
    GATE_GUARD: 114,
    GATE_HORDE: 115,
    GATE_WON: 116,
    NEXT_AREA: 1002,
    FIRST_TOWER: 2006,
    FIRST_TOWER_WON: 2007,
});
