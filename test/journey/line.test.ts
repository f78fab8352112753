/*
 * Starts each kind of battle over a good, a dead, a silent and a weak line, and compares the
 * player's saved state before and after. The good line shows the price of a battle; the failed
 * attempts must cost nothing, and the weak line must end in exactly the same price. `BATTLES`
 * knows how to reach each entrance, `enter` presses the start button, and `line` decides how
 * requests and the loading of battle code fare. All tests share one game, and `line` is set back
 * to good after each.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from "vitest";
import { SceneBattle } from "../../src/battle/SceneBattle";
import { DxcElementData } from "../../src/config/campaign/DxcElementData";
import { Dungeon } from "../../src/config/ids/Dungeon";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { SceneParam } from "../../src/core/scene/SceneParam";
import { DuelRivalItem } from "../../src/lobby/duel/DuelRivalItem";
import { DxcEnterUI } from "../../src/lobby/maze/DxcEnterUI";
import { RealmEnterPanel } from "../../src/lobby/realm/RealmEnterPanel";
import { MissionEnterPanel } from "../../src/mission/world/MissionEnterPanel";
import { FarwarEnterPanel } from "../../src/mode/farwar/FarwarEnterPanel";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { DuelProxy } from "../../src/model/duel/DuelProxy";
import { SoloProxy } from "../../src/model/duel/SoloProxy";
import { DxcElementVO } from "../../src/model/fuben/DxcElementVO";
import { FubenProxy } from "../../src/model/fuben/FubenProxy";
import { RealmProxy } from "../../src/model/realm/RealmProxy";
import { FarwarProxy } from "../../src/model/union/FarwarProxy";
import { UnionProxy } from "../../src/model/union/UnionProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { newDay, openArenas } from "../lobby/duel/arenas";
import type { Game } from "../play";
import { found } from "../social/union/guild";
import { tap } from "../touch";
import { watchBattles } from "../worlds/watchBattles";
import { items, tapIn } from "../worlds/window";
import { BadLine } from "./BadLine";
import { isFree } from "./walk";

let game: Game;
let line: BadLine;

beforeAll(async () => {
    game = await openArenas();
    line = new BadLine(game);
    const modes = SceneBattle as unknown as { loadMode(name: string): Promise<void> };
    // Kept before the spy is installed; calling `modes.loadMode` inside the mock would call the
    // mock again. Passing the load to `line.bring` makes battle code subject to the state of the
    // line as well.
    const load = modes.loadMode;
    vi.spyOn(modes, "loadMode").mockImplementation(name => line.bring(name, () => load(name)));
    vi.spyOn(console, "warn").mockReturnValue();
});
// A test that fails on a bad line would otherwise pass that line on to the next one.
afterEach(() => line.change("good"));
afterAll(() => {
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
    game.close();
});

/** The player's state as it is saved, by section. */
const belongings = (): Record<string, unknown> => JSON.parse(StoreProxy.instance.saveData);

/** The sections that differ from an earlier state. */
const changes = (before: Record<string, unknown>): unknown[] =>
    Object.entries(belongings()).flatMap(([name, section]) =>
        JSON.stringify(section) === JSON.stringify(before[name]) ? [] : [[name, before[name], section]],
    );

/**
 * The jump is not awaited. Arrival is recognised by `cur` becoming another object, and the run
 * afterwards gives the new scene time to build its windows.
 */
async function go(scene: SceneID, param: unknown = null): Promise<void> {
    const before = SceneManager.instance.cur;
    void SceneManager.instance.jump(scene, param);
    await game.until(() => SceneManager.instance.cur !== before, scene);
    game.run(1000);
}

/**
 * Returns the opener instead of running it, because the table below is built while the module
 * loads and FubenProxy has to be asked later, once the game is there.
 */
const island = (id: number) => async (): Promise<void> => {
    await go(SceneID.FUBEN, { type: SceneParam.SHOW_MODULE, data: FubenProxy.instance.getVO(id) });
    await game.until(() => game.shows("btnEnter"), "the island's window");
    game.run(1000);
};

/** Opens the entrance of each kind of battle. The button that starts it is `btnEnter` unless `enter` says otherwise. */
const BATTLES: Record<string, { open: () => Promise<void>; enter?: string }> = {
    mission: {
        async open() {
            await go(SceneID.WORLD);
            new MissionEnterPanel().initilize(MissionProxy.instance.getVO(104)!);
        },
    },
    "floor of the tower": {
        async open() {
            // The team is set before the scene opens, so the tower finds five heroes ready and no
            // team has to be picked by hand.
            HellProxy.instance.teamList = [601, 607, 612, 606, 615];
            await go(SceneID.HELL);
        },
    },
    realm: {
        async open() {
            await go(SceneID.REALM);
            new RealmEnterPanel().initilize(RealmProxy.instance.getVO(101)!);
        },
    },
    ambush: { open: island(Dungeon.FJZ) },
    "holy island": { open: island(Dungeon.SLD) },
    ruins: { open: island(Dungeon.SLYJ) },
    climb: { open: island(Dungeon.BLC) },
    trial: { open: island(Dungeon.DJT) },
    maze: {
        enter: "btnMove",
        async open() {
            const maze = FubenProxy.instance.getVO(Dungeon.DXC);
            await go(SceneID.FUBEN, { type: SceneParam.SHOW_MODULE, data: maze });
            await game.until(() => game.shows("DXC_ENTER_UI"), "the maze");
            // a single enemy beside the entrance
            const [enemy] = maze.curInfo.attList;
            // The maze is cut down to one enemy so that the tap below has a known target. The
            // items are initialised again afterwards, since the window was opened with the former
            // list.
            maze.list = [new DxcElementVO(new DxcElementData(`42&1&${enemy.id}`), maze.curInfo)];
            items(game, DxcEnterUI)[0].initilize();
            // Works out to 570, 234: nine steps of 60 to the right and two down from 30, 114.
            tap(game.stage, 30 + 60 * 9, 114 + 60 * 2);
        },
    },
    "guild war": {
        async open() {
            // The entrance is opened twice in a test, and the guild may exist from the first time.
            if (!UnionProxy.instance.data) await found("桃园");
            await go(SceneID.HOME);
            new FarwarEnterPanel().initilize(FarwarProxy.instance.list[0]);
        },
    },
    duel: {
        async open() {
            await DuelProxy.instance.gotoScene(true);
            await game.until(() => game.shows("DuelUI"), "the arena");
            game.run(1500);
            tapIn(game, items(game, DuelRivalItem)[0]);
            await game.until(() => game.shows("DUEL_ENTER_UI"), "the rival");
        },
    },
    ladder: {
        enter: "btnSearch",
        async open() {
            await SoloProxy.instance.gotoScene(true);
            await game.until(() => game.shows("SoloUI"), "the ladder");
        },
    },
};

/** Taps twice, like an impatient player. */
function enter(name: string, touches = 2): void {
    const part = game.find(name)!;
    // The centre is worked out once, before the first tap. The second tap thus hits the same spot
    // even if the button has gone or something else has come up there.
    const { x, y } = part.toGlobal({ x: part.width / 2, y: part.height / 2 });
    for (let i = 0; i < touches; i++) tap(game.stage, x, y);
    game.run(600);
    // the game may ask for confirmation
    if (!game.shows("PROMPT_UI")) return;
    game.tap("btnOK");
    // The impatient player taps the old place again right after confirming, when a second start
    // would be charged twice.
    if (touches > 1) tap(game.stage, x, y);
}

// The same save is used for both halves of the test. First the price is measured on a good line,
// then the save is restored and the battle is tried on the bad ones.
test.each(Object.entries(BATTLES))(
    "$0: it is paid for once when it begins, and not at all when it does not come",
    async (_, { open, enter: name = "btnEnter" }) => {
        newDay();
        // Taken after `newDay`, so the restored player also has his fresh daily entries.
        const save = StoreProxy.instance.saveData;
        await open();
        game.run(1000);
        // Opening the entrance may change the state by itself. The comparison therefore starts
        // when the window is open, just before the button is pressed.
        const before = belongings();
        const begun = watchBattles();
        // One tap gives a clean price, which the double taps further down are measured against.
        enter(name, 1);
        await game.until(() => begun.length > 0, "the battle on a good line");
        const price = changes(before);
        // `create` is mocked up to here while battles are being watched. The original must return,
        // because the last wait looks for a real SceneBattle.
        vi.mocked(SceneManager.instance.create).mockRestore();

        StoreProxy.instance.loadData = save;
        await open();
        game.run(1000);
        const again = belongings();
        for (const state of ["dead", "silent"] as const) {
            line.change(state);
            enter(name);
            // Waits until no request is under way and the start button is free again, so a charge
            // arriving late would still be seen by the comparison.
            await line.until(() => line.isQuiet && isFree(game, name), "the way back", false);
            expect(changes(again)).toEqual([]);
        }

        line.change("weak");
        // This condition also acts: while it is polled, it presses the button again whenever the
        // line is quiet and the button is free. Without the check for quiet it would tap during a
        // request that may still succeed.
        await line.until(() => {
            // after a lost request without a message, the player taps again
            if (line.isQuiet && game.find(name) && isFree(game, name)) enter(name);
            return SceneManager.instance.cur instanceof SceneBattle;
        }, "the battle on a weak line");
        // Entries hold a section's name, its old value and its new one. If a section went from 10
        // to 9 on the good line, it must do so here too; 10 to 8 would mean that a repeated
        // request was paid for twice.
        expect(changes(again)).toEqual(price);
    },
);
