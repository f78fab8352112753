/*
 * Plays the meeting with a captured general through the windows of the running town and checks
 * what becomes of him, the gold and the tokens. Persuasion is decided by a mocked roll, so each
 * test chooses the outcome beforehand and then touches its way through answer, last words and map.
 * All tests share one game. The fresh store and the mocked roll therefore have to be set up before
 * the prisoner's window opens, and the mocks are taken off after each test.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { SceneID } from "../../../src/core/scene/SceneID";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { MathUtils } from "../../../src/core/utils/MathUtils";
import type { Button } from "../../../src/engine/Button";
import { LobbyText } from "../../../src/lobby/LobbyText";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { VassalProxy } from "../../../src/model/hero/VassalProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { listen } from "../../mission/guide/arrow";
import { tap } from "../../touch";
import { townForAll } from "../../worlds/forAll";

const GENERAL = 410;
const TOKEN = 3410;

const game = townForAll();
afterEach(() => vi.restoreAllMocks());

/** Makes the general of mission 105 join, or refuse. */
function prepare(comes: boolean, gold: number): void {
    // Each roll made through checkOdds now gives the same answer, so the outcome no longer depends
    // on chance.
    vi.spyOn(MathUtils, "checkOdds").mockReturnValue(comes);
    StoreProxy.instance.startNew();
    // addItem takes a difference, not a total. If 300 were held and 2500 wanted, 2200 would be
    // added; a surplus gives a negative amount.
    GoodProxy.instance.addItem(Good.GOLD, gold - GoodProxy.instance.getNum(Good.GOLD), false);
}

async function openCapture(comes: boolean, gold: number): Promise<void> {
    prepare(comes, gold);
    void SceneManager.instance.jump(SceneID.CAPTURE, MissionProxy.instance.getVO(105)!.baseInfo);
    await game.until(() => game.shows("BATTLE_CAPTURE_UI"), "the prisoner");
    game.run(200);
}

/** Touches a button and hears the general's answer. */
async function say(button: string): Promise<void> {
    game.tap(button);
    await game.until(() => game.shows("DIALOG_UI"), "his answer");
    listen(game);
}

/** Hears the general's last words, confirms what they led to and goes on to the map. */
async function leave(): Promise<void> {
    listen(game);
    game.run(300);
    game.tap("btnOK");
    await game.until(() => game.shows("WorldUI"), "the map");
    game.run(1000);
}

test("gold wins him over", async () => {
    await openCapture(true, 2500);
    await say("btnBribe");
    game.run(300);
    expect(game.shows("DIVINE_HERO_UI")).toBe(true);
    tap(game.stage, 20, 300);
    await leave();
    // The bribe takes 2000 of the 2500, which leaves 500.
    expect([HeroProxy.instance.isExist(GENERAL), GoodProxy.instance.getNum(Good.GOLD)]).toEqual([true, 500]);
});

test("a sixth general is told of as what he becomes, a vassal", async () => {
    await openCapture(true, 0);
    // These five are employed first, so that the general would be the sixth.
    for (const id of [413, 601, 602, 603, 604]) HeroProxy.instance.addEmploy(id);
    // The spy starts only after the prisoner's window is open, so only texts loaded from his
    // answer on are counted.
    const said = vi.spyOn(Lang, "load");
    await say("btnAdvise");
    game.run(300);
    // Other texts are filtered out. The comparison below then demands the vassal's text exactly
    // once and the hero's text not at all.
    const told = said.mock.calls.map(([id]) => id).filter(id => id === LobbyText.CAPTURED || id === LobbyText.CAPTURED_VASSAL);
    expect([!!VassalProxy.instance.getVO(GENERAL), told]).toEqual([true, [LobbyText.CAPTURED_VASSAL]]);
    tap(game.stage, 20, 300);
    await leave();
});

test("words may fail; then he can only be let go and leaves tokens", async () => {
    await openCapture(false, 0);
    // This is a bare tap because say would wait for a dialog, and without gold none opens.
    game.tap("btnBribe");
    expect(game.shows("DIALOG_UI")).toBe(false);
    await say("btnAdvise");
    game.run(700);
    expect(["btnBribe", "btnAdvise", "btnFree"].map(name => (game.find(name) as Button).enabled)).toEqual([false, false, true]);
    game.tap("btnFree");
    await leave();
    expect(HeroProxy.instance.isExist(GENERAL)).toBe(false);
    expect(GoodProxy.instance.getNum(TOKEN)).toBeGreaterThanOrEqual(5);
});

test("a refused bribe is paid all the same", async () => {
    await openCapture(false, 2000);
    await say("btnBribe");
    game.run(700);
    expect(GoodProxy.instance.getNum(Good.GOLD)).toBe(0);
    game.tap("btnFree");
    await leave();
});

test("a captive waits for a lord who left the game before he had spoken to him, and hears him once", async () => {
    prepare(false, 0);
    const mission = MissionProxy.instance.row(105);
    mission.complete();
    // Feeding the store its own save stands in for leaving the game and coming back.
    StoreProxy.instance.loadData = StoreProxy.instance.saveData;
    // The jump goes to the world, not to the capture scene, so the prisoner's window can only come
    // from the restored state.
    void SceneManager.instance.jump(SceneID.WORLD);
    await game.until(() => game.shows("BATTLE_CAPTURE_UI"), "the prisoner");
    game.run(200);
    await say("btnAdvise");
    // Checked before he is let go: one talk is enough to clear the captive, while the mission
    // stays complete.
    expect([mission.isComplete, MissionProxy.instance.captive]).toEqual([true, null]);
    game.run(700);
    game.tap("btnFree");
    await leave();
});
