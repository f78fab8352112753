import { EquipProxy } from "../equip/EquipProxy";
import type { EquipVO } from "../equip/EquipVO";
import type { HeroBodyVO } from "./HeroBodyVO";

/** Whether a piece from the bag is better for the slot than another one. */
export function isBetterEquip(equip: EquipVO, other: EquipVO | null, slot: HeroBodyVO): boolean {
    if (!other) return true;
    const { id, limitLevel } = equip.equipInfo;
    if (other.equipInfo.limitLevel > limitLevel) return false;
    // A whole suit counts only among pieces of one level, as those of the next levels outgrow its bonus.
    if (id !== other.equipInfo.id && limitLevel === other.equipInfo.limitLevel) {
        const worn = slot.equip && slot.owner.body.isFullSuit(slot.equip.equipInfo.id);
        const fresh = EquipProxy.instance.isFullSuit(id, slot.owner.level.v);
        if (!worn !== !fresh) return false;
        // Later suits have higher ids and are the better ones.
        if (worn && fresh && fresh.id !== other.suitID) return fresh.id > other.suitID;
    }
    return equip.score > other.score;
}
