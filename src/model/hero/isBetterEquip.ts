import { EquipProxy } from "../equip/EquipProxy";
import type { EquipVO } from "../equip/EquipVO";
import type { HeroBodyVO } from "./HeroBodyVO";

/** Whether a fitting piece of the bag would serve the slot better than another one, worn or not. */
export function isBetterEquip(equip: EquipVO, other: EquipVO | null, slot: HeroBodyVO): boolean {
    if (!other) return true;
    const { id, limitLevel } = equip.equipInfo;
    if (id === other.equipInfo.id && equip.score > other.score) return true;
    if (other.equipInfo.limitLevel > limitLevel) return false;
    const worn = slot.equip && slot.owner.body.isFullSuit(slot.equip.equipInfo.id);
    const fresh = EquipProxy.instance.isFullSuit(id, slot.owner.level.v);
    if (!worn !== !fresh) return false;
    // Later suits have higher ids and are the better ones.
    if (worn && fresh && fresh.id !== other.suitID) return fresh.id > other.suitID;
    return equip.score > other.score;
}
