import { DefineData } from "../../config/DefineData";
import { SceneManager } from "../../core/scene/SceneManager";
import { single } from "../../engine/single";
import { LordProxy } from "../../model/lord/LordProxy";
import { HellProxy } from "../../model/unlock/HellProxy";

const HELL = 7;

class Entrance {
    isBusy = false;
}

/** Pays for the current floor of the tower and starts its fight; a second touch on the way there costs nothing. */
export async function enterFloor(): Promise<void> {
    const entrance = single(Entrance);
    if (entrance.isBusy || !LordProxy.instance.checkEnergyUse(DefineData.ENERGY_HELL.v)) return;
    entrance.isBusy = true;
    await SceneManager.instance.createBattle(HELL, HellProxy.instance.curInfo).finally(() => {
        entrance.isBusy = false;
    });
}
