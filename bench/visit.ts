import { Location } from "../src/core/scene/Location";
// Leads the running game through its scenes and windows; start.ts calls it in the page.
import { SceneID } from "../src/core/scene/SceneID";
import { SceneManager } from "../src/core/scene/SceneManager";
import { WindowSet } from "../src/home/WindowSet";
import { MissionProxy } from "../src/model/campaign/MissionProxy";
import { StoreProxy } from "../src/net/store/StoreProxy";

const frames = async (count: number): Promise<void> => {
    for (; count; count--) await new Promise(requestAnimationFrame);
};
const go = (scene: string): Promise<void> => SceneManager.instance.create(scene, null, false, false);

const fight = (): Promise<void> => SceneManager.instance.createBattle(Location.MISSION, MissionProxy.instance.getVO(104), false, false);
const WINDOWS = ["DepotPanel", "OptionPanel", "GoldAddPanel", "PackPanel"];

const visit = {
    async home(): Promise<void> {
        StoreProxy.instance.startNew();
        await go(SceneID.HOME);
        await frames(30);
    },
    async battle(): Promise<void> {
        await fight();
        await frames(30);
    },
    async windows(rounds: number): Promise<void> {
        for (; rounds; rounds--) {
            const set = new WindowSet();
            await set.open(WINDOWS[rounds % WINDOWS.length]);
            await frames(2);
            set.destroy();
            await frames(1);
        }
    },
    async scenes(rounds: number): Promise<void> {
        for (; rounds; rounds--) {
            if (rounds % 3) await go(rounds % 3 === 1 ? SceneID.HOME : SceneID.WORLD);
            else await fight();
            await frames(3);
        }
    },
};

export type Visit = typeof visit;
Object.assign(globalThis, { visit });
