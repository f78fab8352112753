/*
 * Lets a Monkey touch things in many scenes and expects that nothing is reported and that the town
 * can be reached again. Console errors, warnings and unhandled rejections all run into `note`,
 * which stores them in `faults` with the monkey's last steps. Each test sets up a rich player,
 * goes to its place, takes 200 steps and then tries to leave. `faults` is emptied between tests,
 * so a fault counts against the place where it was noted.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from "vitest";
import { Location } from "../../src/core/scene/Location";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { fillBag } from "../../src/home/fillBag";
import { exampleLord } from "../../src/lobby/exampleLord";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { BasePlatform } from "../../src/platform/BasePlatform";
import { read } from "../login/read";
import { type Game, play } from "../play";
import { Monkey } from "./Monkey";
import { isFree, register } from "./walk";

const STEPS = 200;

let game: Game;
let monkey: Monkey;
const faults = new Set<string>();
/**
 * Keeps eight lines of the fault and the last eight steps. As `faults` is a Set, the same fault
 * after the same steps is listed once. The monkey may be undefined, since faults can already occur
 * while the game starts.
 */
const note = (fault: unknown): void => {
    const text = fault instanceof Error ? fault.stack! : String(fault);
    faults.add(`${text.split("\n").slice(0, 8).join("\n")}\nafter ${monkey?.trail.slice(-8).join(" > ")}`);
};

beforeAll(async () => {
    // An Error among the logged words is preferred over the joined text, because its stack tells
    // where the fault came from.
    for (const kind of ["error", "warn"] as const)
        vi.spyOn(console, kind).mockImplementation((...words) => note(words.find(one => one instanceof Error) ?? words.join(" ")));
    // Promises started with `void` have nobody to catch them, so their failures show up here.
    process.on("unhandledRejection", note);
    vi.spyOn(BasePlatform.prototype, "navigate").mockReturnValue(undefined as never);
    game = await play();
    await register(game, "monkey01", "猴子");
    // would log out
    vi.spyOn(StoreProxy.instance, "restartGame").mockReturnValue();
});
afterEach(() => faults.clear());
afterAll(() => {
    process.off("unhandledRejection", note);
    vi.restoreAllMocks();
    game?.close();
});

/** A player in the middle of the game, with some of all goods. */
function settle(): void {
    // The example lord and the full bag come first, then the first 60 missions get status 1 and
    // three stars.
    exampleLord();
    fillBag();
    for (const mission of MissionProxy.instance.list.slice(0, 60)) {
        mission.status.setv(1);
        mission.starNum.setv(3);
    }
}

const go = (scene: SceneID): Promise<void> => SceneManager.instance.jump(scene);
const fight = (location: Location, data: unknown): Promise<void> => SceneManager.instance.createBattle(location, data, false, false);

const PLACES: Record<string, () => Promise<void>> = {
    "a newcomer's town": () => {
        // Runs after `settle`, so the newcomer replaces the rich player for this one place.
        StoreProxy.instance.startNew();
        return go(SceneID.HOME);
    },
    ...Object.fromEntries(
        [
            SceneID.HOME,
            SceneID.WORLD,
            SceneID.HELL,
            SceneID.FUBEN,
            SceneID.REALM,
            SceneID.DUEL,
            SceneID.SOLO,
            SceneID.BIRD_PK,
            SceneID.SER_BOSS,
            SceneID.SHEEP,
        ].map(scene => [scene, () => go(scene)]),
    ),
    "a mission": () => fight(Location.MISSION, MissionProxy.instance.getVO(104)),
    "a floor of the tower": () => {
        HellProxy.instance.teamList = [601, 607, 612];
        return fight(Location.HELL, HellProxy.instance.getInfo(20));
    },
};

test.each(Object.keys(PLACES))("whoever touches everything in %s finds no fault and gets home", async place => {
    monkey = new Monkey(game, 1);
    settle();
    const before = SceneManager.instance.cur;
    // Not awaited, so that a scene that does not come is reported by the wait below under the name
    // of the place.
    void PLACES[place]();
    await game.until(() => SceneManager.instance.cur !== before, place);
    // Gives promises and timers a turn between two steps; otherwise loading could not go on while
    // the monkey taps.
    const rest = (): Promise<void> => new Promise(done => setTimeout(done));
    for (let i = 0; i < STEPS; i++) {
        monkey.step();
        await rest();
    }
    const free = (): boolean => game.shows("HomeUI") && isFree(game, "btnHell");
    // Showing HomeUI is not enough, as something may still cover it, so btnHell must be free as
    // well. It gives up after 300 attempts.
    for (let i = 0; i < 300 && !free(); i++) {
        monkey.leave();
        await rest();
    }
    // Being caught is noted like other faults, so the check below shows it together with the steps
    // that led there and whatever else went wrong.
    if (!free()) note(new Error(`caught in ${SceneManager.curID}:\n${read(game).replace(/\n/g, " ").slice(-300)}`));
    expect([...faults]).toEqual([]);
});
