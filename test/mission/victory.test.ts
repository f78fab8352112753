/*
 * Brings missions to their end and checks what that does to the record, experience, gold and the
 * next scene. `win` plays a whole battle by touch, while the shorter tests call `setResult`
 * directly. Before a button leads away, `create` of the `SceneManager` is replaced by a spy, so
 * the target scene is recorded and not built. `battle` always holds the mission opened last, which
 * `afterEach` closes after restoring the spies.
 */
import { afterEach, expect, test, vi } from "vitest";
import { GatherManager } from "../../src/battle/gather/GatherManager";
import { Good } from "../../src/config/ids/Good";
import { Layers } from "../../src/core/Layers";
import { SaveMark } from "../../src/core/scene/SaveMark";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";
import type { BaseMission } from "../../src/mission/BaseMission";
import { Mission_First } from "../../src/mission/Mission_First";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import type { AccountVO } from "../../src/net/store/AccountVO";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { isCalm } from "../../src/net/store/saveWhenLeft";
import { TopText } from "../../src/ui/effects/TopText";
import { TopTextEffect } from "../../src/ui/effects/TopTextEffect";
import { tap } from "../touch";
import { seed } from "../worlds/arena";
import { fieldForAll } from "../worlds/forAll";
import { startPlayer } from "../worlds/player";
import { closeMission, openMission } from "./mission";

const game = fieldForAll();
let battle: BaseMission;
afterEach(() => {
    vi.restoreAllMocks();
    closeMission(battle);
});

/** Whether the state would be saved if the page were closed now. */
function savesWhenLeft(): boolean {
    // `isCalm` is asked with an account in the cache and the battle as current scene, so the
    // answer turns on the battle itself: true after the victory, false while the player is asked
    // whether to quit.
    StoreProxy.instance.cache.account = {} as AccountVO;
    SaveMark.instance.curID = SceneID.BATTLE;
    return isCalm();
}

const exp = (): number => LordProxy.instance.vo.curExp.v;

/** From the first tap on the result to the way back. */
function win(id: number): void {
    seed(1);
    battle = openMission(id, Mission_First);
    while (game.shows("DIALOG_UI")) {
        tap(game.stage, 480, 200);
        game.run(300);
    }
    game.run(300);
    expect(game.shows("BATTLE_STAR_UI")).toBe(true);
    // The window with the star goals comes up after the dialogs and is closed before the barrack
    // is tapped.
    game.tap("btnClose");
    game.tap("barrack0");
    game.run(1000);
    // Three taps 80 apart on the list choose the heroes before they are confirmed.
    for (const y of [160, 240, 320]) tap(game.stage, 300, y);
    game.tap("btnOK");
    game.run(300);
    // With the heroes sent, the same barrack now takes a tap for training.
    game.tap("barrack0");
    game.run(300);
    const [tree] = GatherManager.instance.getList(1);
    // The tap goes 30 above the point's own position.
    tap(game.stage, tree.x, tree.y - 30);
    // At most 400 steps of 500 ms, which is 200 seconds of game time. Running out of steps raises
    // no error here; the caller's expectations have to notice it.
    for (let i = 0; i < 400 && !game.shows("WIN_MISSION_UI"); i++) {
        game.run(500);
        if (game.shows("ROLE_SHOW_UI")) game.tap("btnClose");
    }
    game.run(3000);
}

test("a mission is won by touch: it pays for the first time and opens the next", () => {
    startPlayer(12);
    const mission = MissionProxy.instance.getVO(106)!;
    const gold = GoodProxy.instance.getNum(Good.GOLD);
    win(106);
    expect([mission.isComplete, MissionProxy.instance.getVO(107)!.isOpen, savesWhenLeft()]).toEqual([true, true, true]);
    // Compared without a value from before, so this relies on `startPlayer(12)` beginning with no
    // experience.
    expect(exp()).toBe(mission.baseInfo.expOne[0].v);
    expect(GoodProxy.instance.getNum(Good.GOLD)).toBeGreaterThan(gold);
    expect(mission.starNum.v).toBe(battle.star!.list.filter(({ status }) => status === 1).length);
    // the reward is shown before the result
    expect(game.shows("WIN_MISSION_UI")).toBe(false);
    // This tap puts the reward away, and only then does the result appear.
    tap(game.stage, 20, 300);
    game.run(300);
    expect(game.shows("WIN_MISSION_UI")).toBe(true);
    const leave = vi.spyOn(SceneManager.instance, "create").mockResolvedValue();
    game.tap("btnClose");
    expect(leave).toHaveBeenCalledWith("world", null, true);
});

test("a beaten general can be caught, and later victories pay less", () => {
    startPlayer(12);
    const lord = LordProxy.instance.vo;
    // Hero 410 must be in the list at first. Without him the lord can catch the general, so
    // closing the result leads to "capture" and not to "world".
    lord.hero.list.splice(lord.hero.list.indexOf(lord.hero.getVO(410)!), 1);
    win(105);
    tap(game.stage, 20, 300);
    game.run(300);
    const leave = vi.spyOn(SceneManager.instance, "create").mockResolvedValue();
    game.tap("btnClose");
    const { baseInfo } = MissionProxy.instance.getVO(105)!;
    expect(leave).toHaveBeenCalledWith("capture", baseInfo, true);
    // news about levels wait until the result is closed
    TopTextEffect.instance.create("周仓升到3级！");
    const news = (): number => Layers.topLayer.children.filter(part => part instanceof TopText).length;
    expect(news()).toBe(0);
    // Closing the battle releases the news held back so far. `afterEach` will close the mission
    // opened below, not this one.
    closeMission(battle);
    expect(news()).toBeGreaterThan(0);

    // Counted after the first victory, so the difference is what the second one pays: `expMulti`
    // in place of `expOne`, and no gold.
    const before = exp();
    const gold = GoodProxy.instance.getNum(Good.GOLD);
    battle = openMission(105);
    // Decides the battle without a fight; the six seconds after it leave room for the payment.
    battle.setResult(true);
    game.run(6000);
    expect(exp() - before).toBe(baseInfo.expMulti![0].v);
    expect(GoodProxy.instance.getNum(Good.GOLD)).toBe(gold);
});

test("a lost or forsaken mission changes nothing on its record", () => {
    startPlayer(1);
    battle = openMission(104);
    battle.setResult(false);
    game.run(2000);
    const mission = MissionProxy.instance.getVO(104)!;
    expect([mission.isComplete, mission.starNum.v, game.shows("LOSE_UI")]).toEqual([false, 0, true]);
});

test("who leaves is asked first, and the battle stands still until he has answered", () => {
    startPlayer(5);
    battle = openMission(104);
    const leave = vi.spyOn(SceneManager.instance, "create").mockResolvedValue();
    game.tap("btnOption");
    game.run(600);
    // A copy of the number, so it can be compared after two more seconds in which the question
    // stays open.
    const { time } = battle.star!;
    game.tap("btnQuit");
    game.run(2000);
    // No time has passed for the star, nobody has left, and the state would not be saved.
    expect([battle.star!.time, leave.mock.calls.length, savesWhenLeft()]).toEqual([time, 0, false]);
    game.tap("btnOK");
    expect(leave).toHaveBeenCalledWith("world", null, true);
});
