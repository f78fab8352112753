/*
 * Plays the tower from the town through its windows: a first win led by the arrow, a loss, the
 * question about a small team, and the panel after a win. openTower prepares the floor and the
 * heroes and opens the tower; the test then begins the fight, and fight and waitFor carry it to
 * its end. One game serves all tests, so each sets up its own state first. The last test needs no
 * fight and builds the win panel directly.
 */
import { afterEach, expect, test, vi } from "vitest";
import { ManaManager } from "../../../src/battle/manager/ManaManager";
import { SceneBattle } from "../../../src/battle/SceneBattle";
import { DefineData } from "../../../src/config/DefineData";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { WinHellPanel } from "../../../src/lobby/hell/WinHellPanel";
import type { WinHellUI } from "../../../src/lobby/hell/WinHellUI";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { listen, tapTip } from "../../mission/guide/arrow";
import { tap } from "../../touch";
import { seed } from "../../worlds/arena";
import { townForAll } from "../../worlds/forAll";
import { startNewcomer } from "../../worlds/newcomer";
import { enterTown } from "../../worlds/town";

const game = townForAll();
afterEach(() => vi.restoreAllMocks());

/** A new lord with these heroes, before a floor of the tower; without any, one who has dressed his first. */
async function openTower(floor: number, ...heroes: number[]): Promise<void> {
    if (heroes.length) StoreProxy.instance.startNew();
    else startNewcomer(floor, false);
    // Floor and heroes are set after the new start, so that they belong to the new game, and
    // before the town is entered.
    HellProxy.instance.cur.setv(floor);
    for (const id of heroes) HeroProxy.instance.addEmploy(id);
    await enterTown(game);
    game.run(600);
    game.tap("btnHell");
    await game.until(() => game.shows("HellUI"), "the tower");
    game.run(1000);
}

/**
 * Does not begin the fight itself: the caller must have done so, as this waits for the talk that
 * precedes it.
 */
async function fight(): Promise<void> {
    await game.until(() => game.shows("DIALOG_UI"), "the keeper");
    listen(game);
    game.run(4000);
}

/**
 * Runs the game in steps of 1000 ms, at most 90 of them, and stops as soon as the view is up. The
 * loop also ends quietly when time is up, which is why the expectation follows.
 */
function waitFor(view: string): void {
    for (let seconds = 0; seconds < 90 && !game.shows(view); seconds++) game.run(1000);
    expect(game.shows(view)).toBe(true);
}

test("a newcomer follows the arrow into the first floor, wins it and is shown the world map", async () => {
    seed(1);
    await openTower(1);
    listen(game);
    tapTip(game);
    tap(game.stage, 300, 150);
    tapTip(game);
    // Read just before the last tap, as that one sets off the fight and its cost.
    const energy = LordProxy.instance.curEnergy.v;
    tapTip(game);
    await fight();
    // The test never sets the team; hero 413 got into it through the taps along the arrow.
    expect([HellProxy.instance.teamList, LordProxy.instance.curEnergy.v]).toEqual([[413], energy - DefineData.ENERGY_HELL.v]);
    const mana = ManaManager.instance.getData(0).curMP;
    expect(game.shows("guideHand")).toBe(true);
    game.drag("imgDrag", 400, -180);
    expect([mana.v < 1000, game.shows("guideHand")]).toEqual([true, false]);
    waitFor("WIN_HELL_UI");
    game.run(2000);
    expect(HellProxy.instance.cur.v).toBe(2);
    game.tap("btnClose");
    await game.until(() => game.shows("HomeUI"), "the town");
    game.run(1000);
    listen(game);
    expect(game.shows("UNLOCK_SHOW_UI")).toBe(true);
});

test("a lost fight costs loyalty and leads back to the tower", async () => {
    seed(1);
    await openTower(5, 413);
    HellProxy.instance.teamList = [413];
    game.tap("btnEnter");
    await fight();
    // curLoyal is a holder whose v changes with the loss, so the number itself has to be kept for
    // the comparison.
    const { curLoyal } = LordProxy.instance.vo.hero.getVO(413)!;
    const before = curLoyal.v;
    waitFor("LOSE_UI");
    expect([curLoyal.v, HellProxy.instance.cur.v]).toEqual([before - DefineData.DEFAULT_LOYAL.v, 5]);
    game.run(1000);
    game.tap("btnClose");
    await game.until(() => game.shows("HellUI"), "the tower");
});

test("who sends fewer than he could is asked first; two touches pay once", async () => {
    await openTower(2, 413, 401);
    const energy = LordProxy.instance.curEnergy.v;
    game.tap("btnEnter");
    // The test has set no team yet, and this tap brings no question; it comes once one of the two
    // heroes is sent alone.
    expect(game.shows("PROMPT_UI")).toBe(false);
    HellProxy.instance.teamList = [413];
    game.tap("btnEnter");
    game.run(600);
    game.tap("btnOK");
    // After the confirmation the button is covered, so a second touch cannot reach it, and the
    // energy goes down by one fight's cost.
    expect(() => game.tap("btnEnter")).toThrow("covered");
    await game.until(() => SceneManager.instance.cur instanceof SceneBattle, "the fight");
    expect(LordProxy.instance.curEnergy.v).toBe(energy - DefineData.ENERGY_HELL.v);
});

// Each refusal differs from the first row in one value: 5 energy instead of 6, floor 30 instead of
// 31, or floor 120.
test.each([
    { floor: 31, energy: 6, next: true, why: "nothing new to see" },
    { floor: 31, energy: 5, next: false, why: "too little energy" },
    { floor: 30, energy: 6, next: false, why: "something new waits in town" },
    { floor: 120, energy: 6, next: false, why: "the tower ends" },
])("floor $floor, energy $energy: the way on is open $next, as $why", ({ floor, energy, next }) => {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(floor);
    LordProxy.instance.curEnergy.setv(energy);
    const panel = new WinHellPanel({ handleWinQuit() {} });
    panel.initilize(HellProxy.instance.curInfo!);
    game.run(1500);
    const { btnNext, btnClose } = panel.UI as WinHellUI;
    // The close button stands at x 745 when the way on is shown beside it, and at 680 when it is
    // alone.
    expect([btnNext.visible, btnClose.x]).toEqual([next, next ? 745 : 680]);
    panel.destroy();
});
