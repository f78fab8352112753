/*
 * Covers what lies over a running battle or follows it: the pause dialog, the advice after a
 * defeat, the spoils of a victory and the boss's bar. Each test gets a practice battle with one
 * hero against three enemies and builds its panel on top. Buttons are tapped on the stage, while
 * spies on the battle's handleQuit and on the SceneManager tell where a tap would have led. Game
 * time is run between taps so that panels can finish opening or closing.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { RoleEvent } from "../../../src/battle/role/RoleEvent";
import { BattleBossPanel } from "../../../src/battle/screen/BattleBossPanel";
import type { BattleBossUI } from "../../../src/battle/screen/BattleBossUI";
import { BattleTitlePanel } from "../../../src/battle/screen/BattleTitlePanel";
import { LosePanel } from "../../../src/battle/screen/LosePanel";
import { WinRewardPanel } from "../../../src/battle/screen/WinRewardPanel";
import { Good } from "../../../src/config/ids/Good";
import { Hero } from "../../../src/config/ids/Hero";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { GameCore } from "../../../src/core/GameCore";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import type { SceneStart } from "../../../src/core/scene/SceneParam";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { RewardVO } from "../../../src/model/good/RewardVO";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { RewardGroup } from "../../../src/ui/items/RewardGroup";
import { tap } from "../../touch";
import { fieldForAll } from "../../worlds/forAll";
import { closeBar, openBar } from "./practice";

const game = fieldForAll();
let opened: ReturnType<typeof openBar>;
beforeEach(() => {
    opened = openBar("hero:601&enemy:231*3&level=1");
});
afterEach(() => closeBar(opened));

/** Replaces changes of scene, as there are no other scenes here. */
const watchScenes = () => vi.spyOn(SceneManager.instance, "create").mockResolvedValue();

test("the pause holds the battle until the player goes on or has really left", () => {
    const { battle } = opened;
    const quit = vi.spyOn(battle, "handleQuit");
    const title = new BattleTitlePanel(battle);
    title.initilize("黄巾渡口");
    game.tap("btnOption");
    game.run(600);
    // A copy of the battle's time at this moment; it must not have grown after the question about
    // quitting was opened and cancelled.
    const { seconds } = battle;
    game.tap("btnQuit");
    game.run(600);
    game.tap("btnCancel");
    game.run(600);
    expect([battle.seconds, quit.mock.calls.length]).toEqual([seconds, 0]);
    game.tap("btnBack");
    game.run(100);
    expect([battle.seconds > seconds, game.shows("BATTLE_PAUSE_UI")]).toEqual([true, false]);
    game.tap("btnOption");
    game.run(600);
    game.tap("btnQuit");
    game.run(600);
    game.tap("btnOK");
    // Quitting is asked for once, yet the pause and its panel remain, since the scene has not
    // changed. Otherwise the battle would go on behind the player's back until he is really gone.
    expect([quit.mock.calls.length, GameCore.render.pause, game.shows("BATTLE_PAUSE_UI")]).toEqual([1, true, true]);
    title.destroy();
});

test("a mode may put its own dialog behind the button", () => {
    const own = vi.fn();
    const title = new BattleTitlePanel(opened.battle, own);
    title.initilize("");
    game.tap("btnOption");
    // The given function takes the place of the pause dialog, so the title does not pause the game
    // by itself.
    expect([own.mock.calls.length, GameCore.render.pause]).toEqual([1, false]);
    title.destroy();
});

test("the advice after a defeat leads to the strongest hero whom it helps, or to what may be packed", () => {
    const scenes = watchScenes();
    const quit = vi.spyOn(opened.battle, "handleQuit");
    HellProxy.instance.cur.setv(60);
    const lord = LordProxy.instance.vo;
    lord.level.setv(9);
    for (const id of [Hero.FIRST, Hero.ZHAO_YUN]) HeroProxy.instance.addEmploy(id);
    // The two newly employed heroes are the last in the list. One is raised to the lord's own
    // level 9, the other stays as he came.
    const [full, hungry] = lord.hero.list.slice(-2);
    full.level.setv(9);
    full.updateAtt();
    GoodProxy.instance.addItem(Good.JAR, 1, false);
    // Makes sure that the strongest hero is the one who cannot use the advice; otherwise finding
    // the other one below would prove nothing.
    expect(lord.hero.sortList[0]).toBe(full);
    const panel = new LosePanel(opened.battle);
    panel.initilize(1);
    game.run(1100);
    // on the words below the sign
    const { x, y } = panel.UI!.btnFunc0.toGlobal({ x: 70, y: 130 });
    tap(game.stage, x, y);
    // Calls the fourth advice directly; like the first it leads home, but with the name of a
    // button alone and no hero.
    panel.changeModule(3);
    const starts = scenes.mock.calls.map(([scene, start]) => [scene, (start as SceneStart).data]);
    expect(starts).toEqual([
        ["home", ["btnBarrack", hungry]],
        ["home", "btnPack"],
    ]);
    // Following an advice changes the scene without handleQuit; only the close button goes that
    // way.
    expect(quit).not.toHaveBeenCalled();
    game.tap("btnClose");
    expect(quit).toHaveBeenCalledTimes(1);
    panel.destroy();
    // The SceneManager is shared by the tests of this file, so its real method has to be put back.
    scenes.mockRestore();
});

test("a newcomer is only advised what he can do", () => {
    // The hero and the item are the same as in the test before, but the lower progress and level
    // leave one advice of four.
    HellProxy.instance.cur.setv(3);
    LordProxy.instance.vo.level.setv(5);
    HeroProxy.instance.addEmploy(Hero.FIRST);
    GoodProxy.instance.addItem(Good.JAR, 1, false);
    const panel = new LosePanel(opened.battle);
    panel.initilize(1);
    const { btnFunc0, btnFunc1, btnFunc2, btnFunc3 } = panel.UI!;
    expect([btnFunc0, btnFunc1, btnFunc2, btnFunc3].map(({ visible }) => visible)).toEqual([true, false, false, false]);
    // A single button stands in the middle of the screen, at 480.
    expect(btnFunc0.x + btnFunc0.width / 2).toBe(480);
    panel.destroy();
});

test("a victory shows its first eight spoils, and its button works again when the way out failed", () => {
    // Does nothing, as if the way out had failed: the panel stays, and the second tap has to reach
    // the function again.
    const leave = vi.fn();
    const panel = new WinRewardPanel(leave);
    // Ten rewards are given, two more than the panel shows.
    panel.initilize(Array.from({ length: 10 }, () => new RewardVO(Good.INGOT, 5)));
    game.run(600);
    const row = panel.UI!.children.find(part => part instanceof RewardGroup)!;
    expect(row.children.filter(({ visible }) => visible)).toHaveLength(8);
    game.tap("btnClose");
    game.tap("btnClose");
    expect(leave).toHaveBeenCalledTimes(2);
    panel.destroy();
});

test("the boss's bar goes over to the next boss; only the death of its own ends it", () => {
    const panel = new BattleBossPanel();
    const [first, second] = CampManager.instance.getList(1);
    // The panel is not opened by hand; the event alone brings it up and tells it whom to follow.
    EventManager.dispatchEvent(EventName.CREATE_BOSS, first);
    const view = panel.UI as BattleBossUI;
    // The bar starts above the screen and slides down to 20.
    expect(view.y).toBe(-50);
    game.run(320);
    expect(view.y).toBe(20);
    EventManager.dispatchEvent(EventName.CREATE_BOSS, second);
    // The bar belongs to the second boss by now, so the death of the first must not close it.
    first.dispatchRoleEvent(RoleEvent.DEAD);
    second.vo.changeHP(-second.vo.maxHP.v / 2, false);
    game.run(32);
    // The bar took over the new boss in place, without sliding in again, and shows his health of
    // one half.
    expect([view.y, view.imgHP.scale.x, panel.isOpen]).toEqual([20, second.vo.hpPer, true]);
    // Up here the boss stands where the bar is drawn, so it turns translucent; further down at 400
    // it is solid again.
    second.setLocation(480, 120);
    game.run(32);
    expect(view.alpha).toBeLessThan(1);
    second.setLocation(480, 400);
    game.run(32);
    expect(view.alpha).toBe(1);
    second.dispatchRoleEvent(RoleEvent.DEAD);
    // The bar needs a moment to go, so it counts as closed only after some time has run.
    game.run(400);
    expect(panel.isOpen).toBe(false);
    panel.destroy();
});
