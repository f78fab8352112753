/*
 * Enters the battle of the current floor, provided the lord has the energy for it.
 */
import { DefineData } from "../../config/DefineData";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";

/** Starts the fight for the current floor of the tower. */
export function enterFloor(): void {
    const cost = DefineData.ENERGY_HELL.v;
    if (!LordProxy.instance.hasEnergy(cost)) return;
    // The energy is dealt with in the callback, not before the call, with the same cost that was
    // checked above.
    void SceneManager.instance.enterBattle(Location.HELL, HellProxy.instance.curInfo, () => LordProxy.instance.checkEnergyUse(cost));
}
