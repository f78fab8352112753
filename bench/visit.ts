// Leads the running game through its scenes and windows. It is built along with the game, and the other files here call it in the page.
import { raiseLord } from "../content/world/lords/raiseLord";
import { Location } from "../src/core/scene/Location";
import { SceneID } from "../src/core/scene/SceneID";
import { SceneManager } from "../src/core/scene/SceneManager";
import { Mixer } from "../src/engine/Mixer";
import { Stage } from "../src/engine/Stage";
import { single } from "../src/engine/single";
import { TextureMemory } from "../src/engine/TextureMemory";
import { WindowSet } from "../src/home/WindowSet";
import { MissionProxy } from "../src/model/campaign/MissionProxy";
import { UnlockProxy } from "../src/model/unlock/UnlockProxy";
import { ask } from "../src/net/ask";
import { HttpProxy } from "../src/net/HttpProxy";
import { Register_Req } from "../src/net/req/account/Register_Req";
import { Store_Create_Req } from "../src/net/store/Store_Create_Req";
import { Store_Login_Req } from "../src/net/store/Store_Login_Req";
import type { Hand } from "../test/journey/hand";

declare const hand: Hand;

const LORD = "跑得快";
const WINDOWS = ["DepotPanel", "OptionPanel", "GoldAddPanel", "PackPanel"];
const SCENES: SceneID[] = ["world", "battle", "hell", "fuben", "realm", "duel", "ser_boss", "solo", "bird_pk", "home"];

const frames = async (count: number): Promise<void> => {
    for (; count; count--) await new Promise(requestAnimationFrame);
};

const go = (scene: SceneID): Promise<void> =>
    scene === SceneID.BATTLE
        ? SceneManager.instance.createBattle(Location.MISSION, MissionProxy.instance.getVO(104), false, false)
        : SceneManager.instance.create(scene, null, false, false);

const visit = {
    /** Registers a player for whom the town is open. */
    async enrol(username: string, password: string): Promise<void> {
        await raiseLord(LORD, 40, 0);
        // raiseLord has replaced it
        Reflect.deleteProperty(HttpProxy.instance, "send");
        for (const mission of MissionProxy.instance.list.slice(0, 4)) {
            mission.status.setv(1);
            mission.addStar(3);
        }
        for (const feature of UnlockProxy.instance.list) feature.status.setv(1);
        await ask(new Register_Req(), 0, username, password);
        await ask(new Store_Login_Req());
        await ask(new Store_Create_Req(), LORD);
    },
    /** Opens and closes windows in the town. */
    async windows(rounds: number): Promise<void> {
        for (; rounds; rounds--) {
            const set = new WindowSet();
            await set.open(WINDOWS[rounds % WINDOWS.length]);
            await frames(1);
            set.destroy();
        }
    },
    /** Enters each of ten scenes for a moment. */
    async scenes(rounds: number): Promise<void> {
        for (; rounds; rounds--)
            for (const scene of SCENES) {
                await go(scene);
                await frames(5);
                await hand.pass(5);
                await frames(2);
            }
    },
    /** Megabytes of textures that stay on the GPU once the game has tidied it, as it does every other second. */
    async pictures(): Promise<number> {
        await new Promise(done => setTimeout(done, 1500));
        await frames(1);
        TextureMemory.tidy();
        return hand.pictures();
    },
    /** Megabytes of sound that stay decoded. */
    sounds: (): number => single(Mixer).kept,
    /** How fast the game's time passes where only twenty pictures a second are shown. */
    async clock(seconds: number): Promise<number> {
        const request = window.requestAnimationFrame;
        window.requestAnimationFrame = run => window.setTimeout(() => request(run), 35);
        let steps = 0;
        const count = (): void => void steps++;
        await frames(10);
        Stage.on("frame", count);
        const begin = performance.now();
        while (performance.now() - begin < 1000 * seconds) await frames(1);
        const real = performance.now() - begin;
        Stage.off("frame", count);
        window.requestAnimationFrame = request;
        return (1000 * steps) / 60 / real;
    },
};

export type Visit = typeof visit;
Object.assign(globalThis, { visit });
