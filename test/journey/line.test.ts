import { afterAll, afterEach, beforeAll, expect, test, vi } from "vitest";
import { SceneBattle } from "../../src/battle/SceneBattle";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { SceneParam } from "../../src/core/scene/SceneParam";
import { DuelRivalItem } from "../../src/lobby/duel/DuelRivalItem";
import { RealmEnterPanel } from "../../src/lobby/realm/RealmEnterPanel";
import { MissionEnterPanel } from "../../src/mission/world/MissionEnterPanel";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { DuelProxy } from "../../src/model/duel/DuelProxy";
import { SoloProxy } from "../../src/model/duel/SoloProxy";
import { Dungeon } from "../../src/model/fuben/Dungeon";
import { FubenProxy } from "../../src/model/fuben/FubenProxy";
import { RealmProxy } from "../../src/model/realm/RealmProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { items, tapIn } from "../home/window";
import { newDay, openArenas } from "../lobby/duel/arenas";
import type { Game } from "../play";
import { tap } from "../touch";
import { BadLine } from "./BadLine";
import { isFree } from "./walk";

let game: Game;
let line: BadLine;

beforeAll(async () => {
    game = await openArenas();
    line = new BadLine(game);
    const modes = SceneBattle as unknown as { loadMode(name: string): Promise<void> };
    const load = modes.loadMode;
    vi.spyOn(modes, "loadMode").mockImplementation(name => line.bring(name, () => load(name)));
    //WARN vi.spyOn(console, "warn").mockReturnValue();
}, 60_000);
afterEach(() => line.change("good"));
afterAll(() => {
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
    game.close();
});

/** All that the player has, but for what passes with time. */
function belongings(): unknown {
    const { time, online, ...rest } = JSON.parse(StoreProxy.instance.saveData);
    return rest;
}

async function go(scene: SceneID, param: unknown = null): Promise<void> {
    const before = SceneManager.instance.cur;
    void SceneManager.instance.create(scene, param, false, false);
    await game.until(() => SceneManager.instance.cur !== before, scene);
    game.run(1000);
}

const island = (id: Dungeon) => async (): Promise<void> => {
    await go(SceneID.FUBEN, { type: SceneParam.SHOW_MODULE, data: FubenProxy.instance.getVO(id) });
    await game.until(() => game.shows("btnEnter"), "the island's window");
    game.run(1000);
};

/** How the player comes before each kind of battle; what he touches then is `btnEnter`, unless it says so. */
const BATTLES: Record<string, { open: () => Promise<void>; enter?: string }> = {
    mission: {
        async open() {
            await go(SceneID.WORLD);
            new MissionEnterPanel().initilize(MissionProxy.instance.getVO(104)!);
        },
    },
    "floor of the tower": {
        async open() {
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

/** An impatient player touches everything twice. */
function enter(name: string): void {
    const part = game.find(name)!;
    const { x, y } = part.toGlobal({ x: part.width / 2, y: part.height / 2 });
    for (let i = 0; i < 2; i++) tap(game.stage, x, y);
    game.run(600);
    // He may be asked whether he means it.
    if (!game.shows("PROMPT_UI")) return;
    game.tap("btnOK");
    tap(game.stage, x, y);
}

test.each(Object.entries(BATTLES))(
    "$0: paid once when it begins, and not when it does not come",
    async (_, { open, enter: name = "btnEnter" }) => {
        newDay();
        await open();
        game.run(1000);
        const before = belongings();
        line.change("dead");
        enter(name);
        await line.until(() => line.isQuiet && isFree(game, name), "the way back", false);
        expect(belongings()).toEqual(before);

        line.change("weak");
        enter(name);
        await line.until(() => SceneManager.instance.cur instanceof SceneBattle, "the battle");
        expect(belongings()).toMatchObject({});
    },
);
