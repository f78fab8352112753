import { SceneManager } from "../../core/scene/SceneManager";
import { single } from "../../engine/single";

class Entrance {
    isBusy = false;
}

/** The player is on the way into a battle. */
export const isEntering = (): boolean => single(Entrance).isBusy;

/** Starts a dungeon's battle; `pay` counts the entry. A second touch on the way there costs nothing. */
export async function enterBattle(location: number, data: unknown, pay: (() => void) | null = null): Promise<void> {
    const entrance = single(Entrance);
    if (entrance.isBusy) return;
    entrance.isBusy = true;
    pay?.();
    await SceneManager.instance.createBattle(location, data).finally(() => {
        entrance.isBusy = false;
    });
}
