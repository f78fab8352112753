import { SaveMark } from "../../core/scene/SaveMark";
import type { PetGameVO } from "./PetGameVO";
import { PetProxy } from "./PetProxy";

// Settings of a pet.

/** A locked pet cannot be released. */
export function lockPet(pet: PetGameVO, on: boolean): void {
    pet.lock = on ? 1 : 0;
    SaveMark.instance.willSave = true;
}

/** Puts a pet into the battle team or takes it out; the team has only one pet of each kind. */
export function sendPet(pet: PetGameVO, fights: boolean): void {
    if (fights) PetProxy.instance.resetBattlePet(pet.roleInfo.id);
    pet.status.setv(fights ? 1 : 0);
    SaveMark.instance.willSave = true;
}
