/*
 * Plays scene switches through SceneManager with scenes that are no more than a sign bearing their
 * name. A switch may close clouds, wait for a save, load the scene's resources and take a price
 * before the old scene gives way, and the tests stop it at each of these points. Answers of the
 * page are held back in promises that a test resolves by hand, and broken loads come from a
 * pattern on the file addresses. Game time moves by game.run, while promises need a real turn of
 * the event loop.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { LOAD_UI } from "../../content/skins/core/load";
import { Above } from "../../src/core/Above";
import { Layers } from "../../src/core/Layers";
import { LoadPanel } from "../../src/core/load/LoadPanel";
import { BaseScene } from "../../src/core/scene/BaseScene";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { SoundManager } from "../../src/core/sound/SoundManager";
import { Label } from "../../src/engine/Label";
import { Resources } from "../../src/engine/Resources";
import { bare, type Game } from "../play";

/**
 * A copy of the functions, because the tests overwrite members of Above itself; afterEach writes
 * them back.
 */
const above = { ...Above };
let game: Game;
/**
 * Resolves the save asked for last. Each new save replaces it, so a test that needs an earlier one
 * has to keep it.
 */
let answer: (saved: boolean) => void;

/**
 * The sign joins the frame layer in overShow and leaves in destroy, so game.shows(name) tells
 * whether that scene stands.
 */
function scene(name: string): new () => BaseScene {
    return class extends BaseScene {
        private readonly sign = new Label(name);
        protected override overShow(): void {
            this.sign.label = name;
            Layers.frameLayer.addChild(this.sign);
        }
        override destroy(): void {
            super.destroy();
            this.sign.removeFromParent();
        }
    };
}

beforeEach(() => {
    // Data addresses load without a server. Their contents differ so that a pattern can break both
    // files, as /json/ does, or just the one of `world`, as /\{\}/ does.
    const files = {
        world: { type: "json", url: "data:application/json,{}" },
        other: { type: "json", url: "data:application/json,[]" },
    } as const;
    const groups = { title: [], world: ["world"], other: ["other"] };
    game = bare({ LOAD_UI }, { files, groups });
    for (const id of ["title", "gamecolor", "sheep", "world"]) SceneManager.instance.classes.set(id, scene(id));
    Above.saveStore = () =>
        new Promise(done => {
            answer = done;
        });
    // The third argument asks for a save and the fourth for clouds. With both off and an empty
    // resource group the title stands at once, so the tests can begin without waiting.
    void SceneManager.instance.create("title", null, false, false);
});

afterEach(() => {
    Object.assign(Above, above);
    vi.restoreAllMocks();
    game.close();
});

/**
 * A timeout runs after the promise callbacks that are already queued, so a switch gets as far as
 * it can without game time.
 */
const settle = () => new Promise(done => setTimeout(done));

/**
 * The first wait lets the switch reach its clouds, the 850 ms close them, and the second wait lets
 * the code behind them go on, for instance to the save.
 */
async function closeClouds(): Promise<void> {
    await settle();
    game.run(850);
    await settle();
}

test("without clouds, save and resources the new scene stands at once", () => {
    SoundManager.music.play("BGM_TITLE");
    void SceneManager.instance.create("sheep", null, false, false);
    expect([game.shows("title"), game.shows("sheep"), SceneManager.curID]).toEqual([false, true, "sheep"]);
    expect(SoundManager.music.curSound).toBe(null);
});

test("a change that waits is saved behind the clouds before the scenes change", async () => {
    SceneManager.willSave = true;
    void SceneManager.instance.create("sheep");
    await closeClouds();
    // The save is not answered yet, so the old scene must still stand behind the clouds.
    expect(game.shows("title")).toBe(true);
    answer(true);
    await settle();
    expect([game.shows("title"), game.shows("sheep")]).toEqual([false, true]);
    // Time for the clouds to open; afterwards nothing of them may be left on the top layer.
    game.run(600);
    expect(Layers.topLayer.children.length).toBe(0);
});

test("a refused save opens the clouds over the old scene, and the change still waits", async () => {
    SceneManager.willSave = true;
    void SceneManager.instance.create("sheep");
    await closeClouds();
    answer(false);
    await settle();
    game.run(600);
    // willSave has to stay true after a refusal, or the next switch would leave the unsaved change
    // behind.
    expect([game.shows("title"), SceneManager.curID, SceneManager.willSave]).toEqual([true, "title", true]);
    expect(Layers.topLayer.children.length).toBe(0);
});

test("a new switch replaces one that waits for its save", async () => {
    void SceneManager.instance.create("sheep", null, true);
    await closeClouds();
    // The save of the replaced switch. Answering it after gamecolor stands must not bring up
    // sheep.
    const late = answer;
    void SceneManager.instance.create("gamecolor");
    await closeClouds();
    expect(game.shows("gamecolor")).toBe(true);
    late(true);
    await settle();
    expect([game.shows("gamecolor"), game.shows("sheep")]).toEqual([true, false]);
});

test("a second tap while the page asks for a newer game leads on", async () => {
    vi.spyOn(Resources, "isOutdated", "get").mockReturnValue(true);
    let reply = (_newer: boolean): void => {};
    Above.renewPage = () =>
        new Promise(done => {
            reply = done;
        });
    void SceneManager.instance.create("world", null, false, false);
    // `first` keeps the answer function from before the second tap. Both are then answered with
    // no, the later one first, and the world has to appear all the same.
    const first = reply;
    void SceneManager.instance.create("world", null, false, false);
    reply(false);
    first(false);
    await game.until(() => game.shows("world"));
});

test("a player who turns back while a replaced switch was under way is where he was", async () => {
    // Matches the address of the world's file, so its group fails. The switch to sheep is still
    // waiting for a save that is not answered, and must not count as the current scene when the
    // player goes back.
    game.browser.broken = /json/;
    void SceneManager.instance.create("sheep", null, true);
    await closeClouds();
    void SceneManager.instance.create("world");
    await game.until(() => game.shows("groupFail"));
    game.tap("btnBack");
    await settle();
    expect([game.shows("title"), SceneManager.curID]).toEqual([true, "title"]);
});

test("what was opened in a scene goes with it, and lets go of what it locked; others keep their own lock", () => {
    const panel = new LoadPanel(0.5, () => {}, null);
    panel.show();
    const other = {};
    // Locks belong to their holders. The switch removes the panel and with it the panel's lock,
    // but `other` still holds one, so the sheep scene remains covered until that is released too.
    for (const holder of [panel, other]) Layers.setLock(true, holder);
    void SceneManager.instance.create("sheep", null, false, false);
    expect([game.shows("sheep"), game.shows("LOAD_UI"), game.hit("sheep") !== null]).toEqual([true, false, true]);
    Layers.setLock(false, other);
    expect(game.hit("sheep")).toBeNull();
});

test("whoever has lost patience with a line stays where he is, and can touch everything again", async () => {
    game.browser.broken = /json/;
    void SceneManager.instance.create("world", null, false, false);
    // hit gives null when nothing covers the target. While the world loads, the old scene is
    // visible but must not take touches.
    expect(game.hit("title")).not.toBeNull();
    await game.until(() => game.shows("groupFail"));
    game.tap("btnBack");
    expect([game.shows("title"), game.shows("LOAD_UI"), game.hit("title")]).toEqual([true, false, null]);
});

test("a price is taken once, when nothing is missing any more; who cannot pay stays", async () => {
    // The mock counts the running call as well, so the first call refuses (1 > 1) and the second
    // pays (2 > 1). The first round thus ends in the title and the second in the world, with one
    // call for each switch.
    const pay = vi.fn(() => pay.mock.calls.length > 1);
    for (const scene of ["title", "world"]) {
        void SceneManager.instance.create("world", null, false, false, pay);
        await game.until(() => game.shows(scene));
        // Gives a switch that was refused the chance to go on wrongly before the scene is checked
        // again.
        await settle();
        expect(game.shows(scene)).toBe(true);
    }
    expect(pay).toHaveBeenCalledTimes(2);
});

// The actions are functions because the table is built before beforeEach has set `game`. The
// second one does nothing: once the line works, loading must resume without a tap.
test.each([
    ["when the player wants it", () => game.tap("btnRetry")],
    ["when the line is back", () => {}],
])("a scene's resources that fail three times are loaded again %s", async (_, act) => {
    game.browser.broken = /json/;
    void SceneManager.instance.create("world", null, false, false);
    await game.until(() => game.shows("groupFail"));
    expect(game.shows("title")).toBe(true);
    game.browser.broken = null;
    act();
    await game.until(() => game.shows("world"));
    expect(game.shows("LOAD_UI")).toBe(false);
});

test("progress during the offer to retry leaves no timeout that outlives the load", async () => {
    const renew = vi.fn(async () => false);
    Above.renewPage = renew;
    game.browser.broken = /\{\}/;
    void SceneManager.instance.create("world", null, false, false);
    await game.until(() => game.shows("groupFail"));
    // This group is not broken by the pattern, so its loading reports progress while the offer to
    // retry is open.
    await Resources.loadGroup("other");
    game.browser.broken = null;
    game.tap("btnRetry");
    await game.until(() => game.shows("world"));
    // Long enough for a forgotten timeout to fire, which would ask for a new page a second time.
    game.run(30_000);
    expect(renew).toHaveBeenCalledTimes(1);
});
