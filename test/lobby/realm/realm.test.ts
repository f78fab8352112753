/*
 * Follows a lord from the locked gate of the realms to their map, and there through stages, star
 * boxes, a change of realm and a sweep. openGate prepares the won towers and comes through the
 * town, while openMap prepares won stages and jumps straight to the map. Both start a new game
 * first and set their state before the scene is built, so that it is drawn from it. The tests then
 * tap items at their real place on the stage and compare energy, marks and visible windows.
 */
import { afterEach, expect, test, vi } from "vitest";
import { DefineData } from "../../../src/config/DefineData";
import { Counter } from "../../../src/config/ids/Counter";
import { Layers } from "../../../src/core/Layers";
import { SceneID } from "../../../src/core/scene/SceneID";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import type { Label } from "../../../src/engine/Label";
import { openModule } from "../../../src/home/modules";
import { WindowSet } from "../../../src/home/WindowSet";
import { RealmStarItem } from "../../../src/lobby/realm/RealmStarItem";
import type { RealmWorldUI } from "../../../src/lobby/realm/RealmWorldUI";
import { SecretItem } from "../../../src/mission/secret/SecretItem";
import { AreaProxy } from "../../../src/model/campaign/AreaProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { AreaRealmProxy } from "../../../src/model/realm/AreaRealmProxy";
import { RealmProxy } from "../../../src/model/realm/RealmProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { tap } from "../../touch";
import { townForAll } from "../../worlds/forAll";
import { enterTown } from "../../worlds/town";
import { watchBattles } from "../../worlds/watchBattles";

const game = townForAll();
afterEach(() => vi.restoreAllMocks());

/** Through the town's gate, with a number of signal towers won. */
async function openGate(towers: number): Promise<void> {
    StoreProxy.instance.startNew();
    // A tower counts as won with status 1; the first areas of the list are taken, so 12 leaves
    // exactly one of the 13 open.
    for (const area of AreaProxy.instance.list.slice(0, towers)) area.statusTower.setv(1);
    await enterTown(game);
    game.run(600);
    openModule("btnDoor", new WindowSet());
    await game.until(() => game.shows("RealmEntryUI"), "the gate");
    game.run(1000);
}

/**
 * Taps through a talk of unknown length, at most 20 times. It does not fail if the talk is still
 * going on then; the caller notices that by what comes next.
 */
function listenAll(): void {
    for (let i = 0; i < 20 && game.shows("DIALOG_UI"); i++) {
        tap(game.stage, 480, 200);
        game.run(300);
    }
}

test("the gate counts the towers until all are won", async () => {
    await openGate(12);
    expect(game.shows("DIALOG_UI")).toBe(true);
    listenAll();
    game.tap("btnLock");
    game.run(600);
    expect((game.find("txtInfor") as Label).textFlow).toContain("12/13");
    game.tap("btnOK");
    // Confirming the count only closes the matter; the gate must not be marked as opened.
    expect(MarkProxy.instance.isFinish(Counter.REALM_OPENED)).toBe(false);
});

test("with all towers one tap breaks the lock, and the next time the gate stands open", async () => {
    await openGate(13);
    // With all towers won there is no talk on arrival; it comes after the lock has been broken.
    expect(game.shows("DIALOG_UI")).toBe(false);
    game.tap("btnLock");
    game.run(1000);
    // While the lock breaks, the window cannot be closed.
    expect(game.shows("btnClose")).toBe(false);
    game.run(6000);
    expect(game.shows("DIALOG_UI")).toBe(true);
    listenAll();
    await game.until(() => game.shows("RealmWorldUI"), "the realms");
    // The opening is recorded and no window is left over the map, so the next visit can skip the
    // gate.
    expect([MarkProxy.instance.isFinish(Counter.REALM_OPENED), Layers.popLayer.children.length]).toEqual([true, 0]);
    await enterTown(game);
    openModule("btnDoor", new WindowSet());
    await game.until(() => game.shows("RealmWorldUI"), "the realms at once");
});

/** The map of the realms for a lord who has won stages with these stars. */
async function openMap(won: Record<number, number> = {}): Promise<void> {
    StoreProxy.instance.startNew();
    for (const [id, stars] of Object.entries(won)) {
        // Object keys are strings, so the stage's id has to be turned back into a number.
        const stage = RealmProxy.instance.getVO(Number(id))!;
        stage.status.setv(1);
        stage.starNum.setv(stars);
    }
    // Kept so that the wait cannot end on a map still standing from the test before.
    const before = SceneManager.instance.cur;
    void SceneManager.instance.jump(SceneID.REALM);
    await game.until(() => game.shows("RealmWorldUI") && SceneManager.instance.cur !== before, "the map");
    game.run(600);
}

const ui = (): RealmWorldUI => game.find("RealmWorldUI") as RealmWorldUI;

function tapTown(id: number): void {
    // The point lies inside the town's item and is carried over to the stage, so it holds wherever
    // the map has been moved.
    const { x, y } = ui().getTownItem(id)!.toGlobal({ x: 40, y: 50 });
    tap(game.stage, x, y);
    game.run(300);
}

test("a stage costs its energy and is begun after a save; the one behind it stays shut", async () => {
    await openMap();
    const begun = watchBattles();
    // Nothing is won yet: the map shows the first stage and the one behind it, and a tap on the
    // latter opens no window.
    expect(ui().townList.map(({ vo }) => vo.baseInfo.id)).toEqual([101, 102]);
    expect(ui().children.filter(part => part instanceof SecretItem)).toHaveLength(1);
    tapTown(102);
    expect(game.shows("REALM_ENTER_UI")).toBe(false);
    tapTown(101);
    const energy = LordProxy.instance.curEnergy.v;
    game.tap("btnEnter");
    expect(LordProxy.instance.curEnergy.v).toBe(energy - DefineData.ENERGY_REALM.v);
    expect(begun).toEqual([[8, RealmProxy.instance.getVO(101)]]);
});

test("with its last box the star bar stays until the map is drawn anew", async () => {
    // Three stars on each stage of the first realm, enough for all its boxes.
    await openMap(Object.fromEntries(RealmProxy.instance.collectList(1).map(({ baseInfo }) => [baseInfo.id, 3])));
    // The filter makes a list of its own, so the loop is not disturbed if the bar changes its
    // children on the way.
    for (const box of ui().groupStar.children.filter(part => part instanceof RealmStarItem)) {
        const { x, y } = box.toGlobal({ x: 30, y: 26 });
        tap(game.stage, x, y);
        game.run(500);
        expect(game.shows("REWARD_GET_UI")).toBe(true);
        // Closes the reward, which would otherwise cover the next box.
        tap(game.stage, 4, 536);
        game.run(500);
    }
    // All boxes are taken, yet the bar is still there; it is gone only on the return to this realm
    // at the end.
    expect([AreaRealmProxy.instance.curWorld.isAllBoxGet, ui().groupStar.visible]).toEqual([true, true]);
    game.tap("btnWorld");
    game.run(600);
    tap(game.stage, 130, 210);
    await game.until(() => !game.shows("REALM_MENU_UI"), "the realm's ground");
    expect(AreaRealmProxy.instance.curWorld.baseInfo.id).toBe(2);
    game.tap("btnWorld");
    game.run(600);
    // Realm 2 is now the current one, so choosing it again leads nowhere and the menu stays open.
    tap(game.stage, 130, 210);
    game.run(600);
    expect(game.shows("REALM_MENU_UI")).toBe(true);
    tap(game.stage, 130, 130);
    game.run(600);
    expect([AreaRealmProxy.instance.curWorld.baseInfo.id, ui().groupStar.visible]).toEqual([1, false]);
});

test("a sweep spends the energy of all its runs", async () => {
    await openMap({ 101: 3, 102: 3 });
    HeroProxy.instance.addEmploy(601);
    LordProxy.instance.sweep = [601];
    // Energy for three runs and one over: the 1 left at the end shows that all three were paid for
    // and no fourth was tried.
    LordProxy.instance.curEnergy.setv(3 * DefineData.ENERGY_REALM.v + 1);
    tapTown(102);
    // The first tap on btnSD opens the sweep, and the second, after btnAll has chosen the number
    // of runs, carries it out.
    game.tap("btnSD");
    game.run(300);
    game.tap("btnAll");
    game.tap("btnSD");
    await game.until(() => game.shows("REWARD_GET_UI"), "the spoils");
    expect([LordProxy.instance.curEnergy.v, game.shows("REALM_SWEEP_UI")]).toEqual([1, false]);
});
