import { ids, type RowID } from "../../core/ids";

/** What the first hero wears, by slot. */
export type FirstEquip = RowID<"equip">;

export const FirstEquip = ids("equip", {
    WEAPON: 7000,
    ARMOUR: 7100,
    HELMET: 7200,
    GLOVES: 7300,
    BELT: 7400,
    BOOTS: 7500,
    PENDANT: 7600,
});
