import { SaveMark } from "../../core/scene/SaveMark";
import type { PetGameVO } from "./PetGameVO";
import { PetProxy } from "./PetProxy";

// What the lord decides about a pet.

/** A locked pet cannot be set free by mistake. */
export function lockPet(pet: PetGameVO, on: boolean): void {
    pet.lock = on ? 1 : 0;
    SaveMark.instance.willSave = true;
}

/** To battle or to rest; only one pet of a kind goes to battle. */
export function sendPet(pet: PetGameVO, fights: boolean): void {
    if (fights) PetProxy.instance.resetBattlePet(pet.roleInfo.id);
    pet.status.setv(fights ? 1 : 0);
    SaveMark.instance.willSave = true;
}
