/*
 * Plays the guild war against a test server with two members of one guild: the game under test,
 * and a friend who sends requests directly and so sees what the server holds. Locks and victories
 * belong to the guild and carry over from test to test, while openMap gives the player a new start
 * each time. The tests therefore depend on their order: stage 1 is won first, then 2 and 3, and
 * the last test takes the guild away.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { DefineData } from "../../../src/config/DefineData";
import { Counter } from "../../../src/config/ids/Counter";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { SceneID } from "../../../src/core/scene/SceneID";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import type { Battle_Farwar } from "../../../src/mode/farwar/Battle_Farwar";
import { FarwarRewardItem } from "../../../src/mode/farwar/FarwarRewardItem";
import { UnionFarwarItem } from "../../../src/mode/farwar/UnionFarwarItem";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { FarwarProxy } from "../../../src/model/union/FarwarProxy";
import { UnionProxy } from "../../../src/model/union/UnionProxy";
import { HttpProxy } from "../../../src/net/HttpProxy";
import type { Game } from "../../play";
import type { Player } from "../../server/Player";
import { begin, enterScene, found, friend, openGame, pressFor } from "../../social/union/guild";
import { own } from "../../worlds/goods";
import { startPlayer } from "../../worlds/player";
import { textOf } from "../../worlds/uiGame";
import { items, passRewards, press, tapIn } from "../../worlds/window";

const [GOLD, PREMIUM] = [1000, 1001];
let game: Game;
let friendly: Player;

beforeAll(async () => {
    game = await openGame("刘备");
    friendly = await friend("guan-yu", "关羽");
    await found("桃园", friendly);
});
afterAll(() => game.close());

const entries = (): number => MarkProxy.instance.getValue(Counter.FARWAR_ENTRIES);
const markers = (): UnionFarwarItem[] => items(game, UnionFarwarItem);
const battle = (): Battle_Farwar => Reflect.get(SceneManager.instance.cur!, "_battle");

async function openMap(): Promise<void> {
    startPlayer(60);
    // Exactly the price of one entry, so a charge shows as 0 and an entry without charge as the
    // full price.
    GoodProxy.instance.addItem(PREMIUM, DefineData.FARWAR_BUY_PRICE.v, false);
    await UnionProxy.instance.checkEnter();
    await enterScene(game, SceneID.UNION, "UNION_UI");
    await pressFor(game, "btnFarwar", "UNION_FARWAR_UI");
}

/**
 * Stages count from 1 and markers from 0. A stage held by somebody else opens a different window
 * first, so the caller can name the one to wait for.
 */
async function choose(stage: number, window = "UNION_FARWAR_ENTER_UI"): Promise<void> {
    tapIn(game, markers()[stage - 1]);
    await game.until(() => game.shows(window), window);
    game.run(600);
}

/** Starts a stage, and pays for it if the entry is not free. */
async function fight(stage: number, paid = false): Promise<void> {
    await choose(stage);
    press(game, "btnEnter");
    if (paid) press(game, "btnOK");
    await game.until(() => game.shows("BATTLE_MISSION_UI"), "the battle");
    game.run(1000);
}

test("who leaves a stage gives it free; who wins it counts for the whole guild", async () => {
    await openMap();
    await fight(1);
    // The first entry is counted but not charged; only the second, further down, takes the price.
    expect([entries(), own(PREMIUM)]).toEqual([1, DefineData.FARWAR_BUY_PRICE.v]);
    expect((await friendly.get("union_farwar_enter")).data.lock[0]).not.toBe("");

    // The request that gives the stage back is made to fail. The player must then find himself in
    // the pause again instead of leaving with the stage still locked, and a second try has to
    // work.
    game.browser.broken = /union_farwar_finish/;
    press(game, "btnOption");
    press(game, "btnQuit");
    game.run(300);
    game.tap("btnOK");
    await game.until(() => !HttpProxy.instance.isBusy && game.find("btnBack") !== null, "the pause again");
    game.browser.broken = null;
    game.run(1000);
    press(game, "btnQuit");
    game.run(300);
    await pressFor(game, "btnOK", "UNION_FARWAR_UI");
    // The friend reads the lock list from the server, so this proves that the release arrived
    // there and not only in the player's own game.
    expect((await friendly.get("union_farwar_enter")).data).toEqual({ finish: [], lock: Array(20).fill("") });

    await fight(1, true);
    expect([entries(), own(PREMIUM)]).toEqual([2, 0]);
    const before = own(GOLD);
    battle().setResult(true);
    await game.until(() => !game.browser.pending, "the word to the guild");
    // The list of finished stages holds stage numbers from 1, whereas lock is indexed from 0.
    expect((await friendly.get("union_farwar_enter")).data.finish).toEqual([1]);
    game.run(4000);
    await pressFor(game, "btnClose", "UNION_FARWAR_UI");
    expect([FarwarProxy.instance.finishNum.v, own(GOLD)]).toEqual([1, before]);
    tapIn(game, markers()[0]);
    expect(game.shows("UNION_FARWAR_ENTER_UI")).toBe(false);
});

test("a stage whose battle does not come is free again and costs nothing", async () => {
    await openMap();
    // enterBattle resolves without changing the scene, as if the battle could not be loaded. The
    // entry has to be taken back, so the count is 0 again.
    const lost = vi.spyOn(SceneManager.instance, "enterBattle").mockResolvedValue();
    await choose(5);
    press(game, "btnEnter");
    await game.until(() => lost.mock.calls.length > 0 && !HttpProxy.instance.isBusy, "the way back");
    // There is no common clean-up of spies here, and later tests need the real enterBattle.
    lost.mockRestore();
    expect([entries(), (await friendly.get("union_farwar_enter")).data.lock[4]]).toEqual([0, ""]);
    press(game, "btnClose");
});

test("who follows the advice after a defeat gives his stage free, too", async () => {
    await openMap();
    await fight(5);
    battle().setResult(false);
    const next = vi.fn();
    battle().leaveFor(next);
    // The friend is asked only once next has been called, when the stage must already have been
    // given back.
    await game.until(() => next.mock.calls.length > 0, "the way on");
    expect((await friendly.get("union_farwar_enter")).data.lock[4]).toBe("");
});

test("a stage that another holds is entered after a warning; one that he has won meanwhile costs nothing", async () => {
    await openMap();
    await friendly.get("union_farwar_start", 2);
    // One entry is used up in advance, so the next would cost the price; otherwise the unchanged
    // balance would prove nothing.
    MarkProxy.instance.addValue(Counter.FARWAR_ENTRIES);
    await choose(2, "PROMPT_UI");
    expect([textOf(game, "txtInfor")?.slice(0, 4), game.shows("UNION_FARWAR_ENTER_UI")]).toEqual(["其他盟友", false]);
    press(game, "btnOK");
    // The friend wins the stage while the player's window is open. The player agrees to pay, gets
    // CONFIRM_UI instead of a battle, and keeps both his entry count and his money.
    await friendly.get("union_farwar_win", 2);
    press(game, "btnEnter");
    game.run(300);
    await pressFor(game, "btnOK", "CONFIRM_UI");
    expect([entries(), own(PREMIUM)]).toEqual([1, DefineData.FARWAR_BUY_PRICE.v]);
    press(game, "btnOK");
    press(game, "btnClose");

    for (const step of ["start", "win"]) await friendly.get(`union_farwar_${step}`, 3);
    await openMap();
    // Three stages are finished by now: 1 from the first test, 2 from above and 3 from the line
    // before. That earns the first reward, and the dot on the box goes away once it is taken.
    expect([FarwarProxy.instance.finishNum.v, game.find("imgDotBox") !== null]).toEqual([3, true]);
    press(game, "btnBox");
    tapIn(game, items(game, FarwarRewardItem)[0].btnGet);
    passRewards(game);
    expect([FarwarProxy.instance.rewards[0].hasGet, game.find("imgDotBox"), own(Good.UNION_PAY) > 0]).toEqual([true, null, true]);
});

test("a lord below level 40 stays at home", async () => {
    await openMap();
    // The level drops to 39 after the map was opened at 60, so the union window has to be entered
    // again to show the lock.
    begin(39);
    await UnionProxy.instance.checkEnter();
    await enterScene(game, SceneID.UNION, "UNION_UI");
    press(game, "btnFarwar");
    expect([textOf(game, "txt"), game.find("imgLockFarwar") !== null]).toEqual([Lang.load(CommonText.FARWAR_LEVEL, null, 40), true]);
});

test("who has lost his guild meanwhile comes from its map into the town", async () => {
    await openMap();
    UnionProxy.instance.initilize(0);
    await pressFor(game, "btnClose", "HomeUI");
});
