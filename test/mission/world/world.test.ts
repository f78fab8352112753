/*
 * Plays the campaign map on one running game. A test sets the stars won so far, taps towns, star
 * boxes or buttons on the stage, and reads the outcome from windows, texts and the model. Battles
 * are not fought here: watchBattles collects what would have been started, as pairs of a number
 * and its data, 1 with a mission and 2 with an area for the tower. Between taps game.run lets time
 * pass, so that a window has opened or closed before the next look. Changes made directly in the
 * model after the map was opened are followed by enterMap where the map has to show them.
 */
import type { Graphics } from "pixi.js";
import { afterEach, expect, test, vi } from "vitest";
import { DefineData } from "../../../src/config/DefineData";
import { Counter } from "../../../src/config/ids/Counter";
import { Ink } from "../../../src/engine/inks";
import type { Label } from "../../../src/engine/Label";
import { bend } from "../../../src/mission/world/bend";
import type { WorldUI } from "../../../src/mission/world/WorldUI";
import { AreaProxy } from "../../../src/model/campaign/AreaProxy";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { VipProxy } from "../../../src/model/pay/VipProxy";
import { WantedProxy } from "../../../src/model/town/WantedProxy";
import { tap } from "../../touch";
import { townForAll } from "../../worlds/forAll";
import { watchBattles } from "../../worlds/watchBattles";
import { enterMap, openMap } from "./map";

const game = townForAll();
// The sweep test spies on proxies and values that outlive it, so a spy left in place would change
// the numbers of later tests.
afterEach(() => vi.restoreAllMocks());

const ui = (): WorldUI => game.find("WorldUI") as WorldUI;

function tapTown(id: number): void {
    const { x, y } = ui().getTownItem(id)!.toGlobal({ x: 40, y: 50 });
    tap(game.stage, x, y);
    game.run(300);
}

test("a newcomer sees the first two towns, opens the first and pays for the way in", async () => {
    await openMap(game);
    const begun = watchBattles();
    // The second town is visible but not yet open to the newcomer: tapping 102 brings no window,
    // tapping 101 does.
    expect(ui().townList.map(({ vo }) => vo.baseInfo.id)).toEqual([101, 102]);
    tapTown(102);
    expect(game.shows("MISSION_ENTER_UI")).toBe(false);
    tapTown(101);
    const before = LordProxy.instance.curEnergy.v;
    game.tap("btnEnter");
    expect(LordProxy.instance.curEnergy.v).toBe(before - DefineData.ENERGY_MISSION.v);
    expect(begun).toEqual([[1, MissionProxy.instance.getVO(101)]]);
});

test("the price turns from red when the energy is filled up", async () => {
    await openMap(game);
    LordProxy.instance.curEnergy.setv(0);
    tapTown(101);
    const colour = (): string => (game.find("txtEnergy") as Label).textColor as string;
    expect(colour()).toBe(Ink.bad);
    game.tap("btnEnter");
    game.run(600);
    game.tap("btnFree");
    // The window is not reopened in between, so the label itself has to follow the energy that
    // btnFree brings.
    expect(colour()).toBe(Ink.energy);
});

test("who jumps ahead is asked first, and pays nothing when he thinks better of it", async () => {
    await openMap(game, { 101: 3 });
    const begun = watchBattles();
    tapTown(102);
    // The flag is set when the window is already open, so the question depends on its value at the
    // moment btnEnter is pressed. After btnCancel the enter window is still there, and neither
    // energy nor a battle has been spent.
    MissionProxy.instance.getVO(102)!.isDanger = true;
    const before = LordProxy.instance.curEnergy.v;
    game.tap("btnEnter");
    game.run(600);
    game.tap("btnCancel");
    game.run(600);
    expect([begun.length, LordProxy.instance.curEnergy.v, game.shows("MISSION_ENTER_UI")]).toEqual([0, before, true]);
});

// The result depends on the whole set of open missions, not on one id: 107 is no danger beside 105
// alone, but it is one as soon as 106 is open as well. The order of the input does not matter, as
// 108 is found before 105, too. With nothing to report the method must give null or undefined,
// since an empty list would not equal null.
test.each([
    { open: [105], dangers: null },
    { open: [105, 107], dangers: null },
    { open: [108, 105], dangers: [108] },
    { open: [105, 106, 107], dangers: [106, 107] },
])("of the open missions $open the far ones are dangerous", async ({ open, dangers }) => {
    const missions = open.map(id => ({ baseInfo: { id }, isOpen: true, isComplete: false }));
    // A mission already won is put in front to show that it is neither reported as dangerous nor
    // changes the outcome for 105 alone.
    const won = { baseInfo: { id: 101 }, isOpen: true, isComplete: true };
    const found = ui().checkDanger([won, ...missions] as never);
    expect(found?.map(({ baseInfo }) => baseInfo.id) ?? null).toEqual(dangers);
});

test("three stars leave a flag on a small town, while a city stays open for sweeps", async () => {
    await openMap(game, { 101: 3, 102: 2, 103: 3, 104: 3 });
    // Pixi sends pointer events to an object whose eventMode is static, so the third column tells
    // whether the town can still be tapped. With three stars 101 and 103 lose picture and taps;
    // 102 keeps them with two stars, and 104 keeps them in spite of three because it is a city.
    const looks = ui().townList.map(({ vo, imgTown, eventMode }) => [vo.baseInfo.id, imgTown.visible, eventMode === "static"]);
    expect(looks.slice(0, 4)).toEqual([
        [101, false, false],
        [102, true, true],
        [103, false, false],
        [104, true, true],
    ]);
});

test("a small town stands again while an errand looks for something there", async () => {
    await openMap(game, { 101: 3, 102: 3 });
    // The errand is put in after the map was opened, hence the second enterMap. Town 102 has three
    // stars as well but no errand, and is tapped first, while no window is open that could be
    // mistaken for its own.
    WantedProxy.instance.loadData = [[1, 1, 0, []]];
    await enterMap(game);
    tapTown(102);
    expect(game.shows("MISSION_ENTER_UI")).toBe(false);
    tapTown(101);
    expect(game.shows("MISSION_ENTER_UI")).toBe(true);
});

test("the roads to battles that are not won yet are dark, and no ground beside them", async () => {
    await openMap(game, { 101: 3, 102: 3, 103: 3, 104: 3 });
    const [dark] = ui().groupTown.children as Graphics[];
    // Gives a point halfway along a road. The bent one is the middle of a quadratic curve whose
    // control point comes from bend: with 0 and 20 as ends and 40 as control, (0 + 80 + 20) / 4 =
    // 25. The straight one is the middle of the chord, here 10.
    const middle = (from: number, to: number, isBent: boolean) => {
        const [a, b] = [from, to].map(id => MissionProxy.instance.getVO(id)!.baseInfo.posArr);
        const [x, y] = bend(a, b);
        return isBent ? { x: (a[0] + 2 * x + b[0]) / 4, y: (a[1] + 2 * y + b[1]) / 4 } : { x: (a[0] + b[0]) / 2, y: (a[1] + b[1]) / 2 };
    };
    // The pair means dark on the curve, dark on the chord. A dark road gives true and false; a
    // second true would mean that the area between curve and chord had been filled.
    const isDark = (from: number, to: number) => [true, false].map(isBent => dark.containsPoint(middle(from, to, isBent)));
    // the city 104 opens 106 too, but no road leads there
    expect([isDark(103, 104), isDark(104, 105), isDark(105, 106), isDark(104, 106)]).toEqual([
        [false, false],
        [true, false],
        [true, false],
        [false, false],
    ]);
});

test("an earned star box pays once; others only tell what is in them", async () => {
    await openMap(game, { 101: 3, 102: 3, 103: 3 });
    const area = AreaProxy.instance.curWorld;
    const [first] = area.baseInfo.getReward(0);
    const before = GoodProxy.instance.getNum(first.id);
    // The group holds other children besides the boxes; only the boxes have a refresh method.
    const boxes = ui().groupStar.children.filter(part => "refresh" in part);
    const touchBox = (index: number): void => {
        const { x, y } = boxes[index].toGlobal({ x: 30, y: 26 });
        tap(game.stage, x, y);
        game.run(500);
    };
    touchBox(1);
    expect(game.shows("TIP_PAPER_UI")).toBe(true);
    tap(game.stage, 480, 20);
    game.run(500);
    touchBox(0);
    expect(GoodProxy.instance.getNum(first.id)).toBe(before + first.amount);
    expect(game.shows("REWARD_GET_UI")).toBe(true);
    tap(game.stage, 4, 536);
    game.run(500);
    // The second touch of the same box must leave the amount at before + first.amount, so the
    // reward is not paid twice.
    touchBox(0);
    expect([GoodProxy.instance.getNum(first.id), area.starHasGet(0)]).toEqual([before + first.amount, true]);
    tap(game.stage, 480, 20);
    game.run(500);
});

test("the tower waits until all missions of its area are won", async () => {
    await openMap(game, { 101: 3 });
    const begun = watchBattles();
    game.tap("btnTower");
    game.run(300);
    expect(game.shows("CONFIRM_UI")).toBe(true);
    game.tap("btnOK");
    MarkProxy.instance.addValue(Counter.NEXT_AREA_GUIDE);
    for (const mission of MissionProxy.instance.collectList(1)) mission.status.setv(1);
    await enterMap(game);
    game.tap("btnTower");
    await game.until(() => begun.length > 0, "the tower");
    // The whole list is compared, which also proves that the first press, answered by CONFIRM_UI,
    // started nothing.
    expect(begun).toEqual([[2, AreaProxy.instance.getVO(1)]]);
});

test("a city won with three stars is swept with a team of five at most; patrons learn a fifth more, to the point", async () => {
    await openMap(game, { 101: 3, 102: 3, 103: 3, 104: 3 });
    for (const id of [413, 601, 602, 603, 604, 605]) HeroProxy.instance.addEmploy(id);
    // Enough for three sweeps with 5 left over, which is the rest expected at the end.
    LordProxy.instance.curEnergy.setv(3 * DefineData.ENERGY_MISSION.v + 5);
    tapTown(104);
    game.tap("btnSD");
    game.run(300);
    game.tap("btnSD");
    expect(game.shows("REWARD_GET_UI")).toBe(false);
    game.run(3000);
    tap(game.stage, 520, 190);
    game.run(300);
    // Six taps on places 118 apart, from x 180 to 770, try to pick six heroes; the team must stop
    // at five.
    for (let i = 0; i < 6; i++) tap(game.stage, 180 + 118 * i, 130);
    game.tap("btnOK");
    game.run(300);
    expect(LordProxy.instance.sweep).toHaveLength(5);

    game.tap("btnAll");
    const [exp] = MissionProxy.instance.getVO(104)!.baseInfo.expMulti!;
    // Fixed numbers make the sum checkable: three sweeps of 15 are 45, a fifth more is 9, so
    // addExpWithTip gets 54 in a single call.
    vi.spyOn(exp, "v", "get").mockReturnValue(15);
    vi.spyOn(VipProxy.instance, "getParam").mockReturnValue(20);
    const learnt = vi.spyOn(LordProxy.instance, "addExpWithTip");
    game.tap("btnSD");
    await game.until(() => game.shows("REWARD_GET_UI"), "the spoils");
    expect([LordProxy.instance.curEnergy.v, learnt.mock.calls]).toEqual([5, [[54]]]);
    expect(game.shows("MISSION_SWEEP_UI")).toBe(false);
});
