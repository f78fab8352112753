/*
 * Tests the gathering of wood and ore by the player's tap, by woodcutters and by the automatic
 * gatherer. A small table of sources and places replaces the usual one, and GatherManager lays
 * sources out on it. While the arena runs, amounts move from a source into the manager's stock and
 * are announced as GATHERING events, which the tests collect in gains. The manager must be
 * initialised after the world is open and cleaned before it closes.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ConstRole } from "../../src/battle/ConstRole";
import { AutoGather_Mission_Manager } from "../../src/battle/gather/AutoGather_Mission_Manager";
import { GatherManager } from "../../src/battle/gather/GatherManager";
import { GatherData } from "../../src/config/GatherData";
import type { ArmyInforVO } from "../../src/config/hero/ArmyInforVO";
import { Setting } from "../../src/config/ids/Setting";
import type { Tables } from "../../src/config/Tables";
import { EventManager, type GameEvent } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import { OptionProxy } from "../../src/model/option/OptionProxy";
import { VipProxy } from "../../src/model/pay/VipProxy";
import type { Arena } from "../worlds/arena";
import { openWorld, put } from "../worlds/battle";

const WORLD: Partial<Tables> = {
    battle_gather: [
        { id: 1, type: 1, total: 100, speed: 2, amount: 30 },
        { id: 2, type: 1, total: 1000, speed: 1, amount: 30 },
        { id: 11, type: 2, total: 100, speed: 2, amount: 30 },
    ],
    battle_coord: [1, 1, 1, 2].map((type, i) => ({ type, posx: 600 + 50 * i, posy: 200 - i })),
};

let arena: Arena;
let manager: GatherManager;
let gains: string[];
beforeEach(async () => {
    arena = await openWorld(WORLD);
    manager = GatherManager.instance;
    manager.initilize();
    // Lets arena.run drive the manager together with the rest of the battle.
    arena.parts.push(manager);
    gains = [];
    EventManager.addListener(EventName.GATHERING, ({ data }: GameEvent<{ isWood: boolean; value: number }>) =>
        gains.push(`${data.isWood ? "wood" : "mine"} ${data.value}`),
    );
});
afterEach(() => {
    manager.clean();
    arena.game.close();
});

// A tree of 100 gives 30 every 2 seconds and at last the remaining 10, so it takes four steps or 8
// seconds. The quick setting doubles a step to 60, which needs only two steps or 4 seconds.
test.each([
    { quick: 0, gains: ["wood 30", "wood 30", "wood 30", "wood 10"], seconds: 8.3 },
    { quick: 1, gains: ["wood 60", "wood 40"], seconds: 4.2 },
])("a tree is cut down step by step (quick: $quick)", ({ quick, gains: expected, seconds }) => {
    OptionProxy.instance.setOpen(Setting.QUICK_WAVES, quick);
    manager.layout([new GatherData(1, 1)]);
    const [tree] = manager.list;
    manager.startGather(tree);
    arena.run(seconds / 2);
    // A second tap does not start over.
    manager.startGather(tree);
    arena.run(seconds / 2);
    expect([gains, manager.wood.v, manager.list, manager.cur]).toEqual([expected, 100, [], null]);
});

test("each point has a place of its own, the lower in front; the surplus is left out", () => {
    // Asks for five trees where there are three places: two are dropped silently, and the mine
    // still gets its own place.
    manager.layout([new GatherData(1, 5), new GatherData(11, 2)]);
    const fromBehind = [...manager.list].sort((one, other) => one.zIndex - other.zIndex);
    // Sorted by drawing order, y must rise too: what stands lower on the screen covers what stands
    // behind it.
    expect(fromBehind.map(({ y }) => y)).toEqual([197, 198, 199, 200]);
    expect(manager.list.map(({ x }) => x).sort()).toEqual([600, 650, 700, 750]);
    expect([manager.getList(1).length, manager.hasType(2)]).toEqual([3, true]);
});

test("who hears of a gain may end the gathering: the tree still gives what was taken", () => {
    manager.layout([new GatherData(2, 1)]);
    // Stops from within the announcement of the very first gain. That gain must still be taken
    // from the source, 1000 - 30 = 970, and no further step may follow.
    EventManager.addListener(EventName.GATHERING, () => manager.stop());
    manager.startGather(manager.list[0]);
    arena.run(3);
    expect([gains, manager.list[0].curNum.v, manager.cur]).toEqual([["wood 30"], 970, null]);
});

// In 4.3 seconds the cutter takes two points from the tree in either camp, but an enemy's cutter
// adds nothing to the stock and announces nothing.
test.each([
    { camp: 0, wood: 2, heard: ["wood 1", "wood 1"] },
    { camp: 1, wood: 0, heard: [] },
])("a woodcutter of camp $camp works by himself and feeds only the player", ({ camp, wood, heard }) => {
    manager.layout([new GatherData(1, 1)]);
    const [tree] = manager.list;
    const cutter = put(camp, 109, tree.x + 30, 200);
    arena.run(4.3);
    expect([cutter.curStatus, tree.curNum.v, manager.wood.v, gains]).toEqual([ConstRole.AI_ATTACK, 98, wood, heard]);
    // With one point left, the tree runs out while the player and the cutter are both at it, and
    // both have to let go.
    tree.curNum.setv(1);
    manager.startGather(tree);
    arena.run(2);
    expect([cutter.curStatus, manager.list, manager.cur]).toEqual([ConstRole.AI_STAND, [], null]);
});

test("without anything to gather a woodcutter fights", () => {
    manager.clean();
    const [cutter, enemy] = [put(0, 109, 600, 200), put(1, 1, 630, 200)];
    arena.run(1);
    expect([cutter.curTarget, enemy.vo.hpPer < 1]).toEqual([enemy, true]);
});

test("the privileged gather what the troop in training lacks", () => {
    vi.spyOn(VipProxy.instance, "isGatherAuto", "get").mockReturnValue(true);
    manager.layout([new GatherData(1, 1), new GatherData(2, 1), new GatherData(11, 1)]);
    const auto = AutoGather_Mission_Manager.instance;
    auto.initilize();
    // Both trees give wood; the one holding 1000 is chosen, though the one with 100 was laid out
    // first.
    expect(manager.cur?.baseInfo.id).toBe(2);
    auto.curArmy = { needWood: 50, needMine: 20 } as ArmyInforVO;
    // The 60 in stock cover the 50 needed, so ore is what is missing. The choice changes in
    // update, not when the stock does.
    manager.wood.setv(60);
    auto.update();
    expect(manager.cur?.baseInfo.id).toBe(11);
    // Now both are lacking, wood by 40 and ore by 20, and the gatherer goes back to wood.
    manager.wood.setv(10);
    auto.update();
    expect(manager.cur?.baseInfo.id).toBe(2);
});
