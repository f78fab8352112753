/*
 * Plays the duel arena through its windows, in one town that all tests share. The first test walks
 * in from the town with the state openArenas left. The others enter through openDuels, which
 * resets the lord, so counters start at nought and the premium money at 200. Tests touch buttons
 * and items, then read the outcome from the proxies rather than from the screen alone. Mocks are
 * removed after each test, since a closed arena or a faked answer would spoil the next one.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from "vitest";
import { SceneBattle } from "../../../src/battle/SceneBattle";
import { Countdown } from "../../../src/config/ids/Countdown";
import { Counter } from "../../../src/config/ids/Counter";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import type { TextID } from "../../../src/core/texts";
import type { Label } from "../../../src/engine/Label";
import { DuelBoxItem } from "../../../src/lobby/duel/DuelBoxItem";
import { DuelChooseItem } from "../../../src/lobby/duel/DuelChooseItem";
import { DuelRivalItem } from "../../../src/lobby/duel/DuelRivalItem";
import { DuelShopItem } from "../../../src/lobby/duel/DuelShopItem";
import { DuelStanceItem } from "../../../src/lobby/duel/DuelStanceItem";
import { DuelTeamItem } from "../../../src/lobby/duel/DuelTeamItem";
import { DuelText } from "../../../src/lobby/duel/DuelText";
import { DuelUI } from "../../../src/lobby/duel/DuelUI";
import { DuelBoxProxy } from "../../../src/model/duel/DuelBoxProxy";
import { DuelProxy } from "../../../src/model/duel/DuelProxy";
import { DuelShopProxy } from "../../../src/model/duel/DuelShopProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { Get_Player_Lord_Req } from "../../../src/net/req/rank/Get_Player_Lord_Req";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { EffectManager } from "../../../src/ui/effects/EffectManager";
import type { Game } from "../../play";
import { tapMask } from "../../worlds/uiGame";
import { answer, items, passRewards, press, tapIn, tapTwice } from "../../worlds/window";
import { goBack, openArenas, openLobby, premium, strike } from "./arenas";

let game: Game;
beforeAll(async () => {
    game = await openArenas();
});
afterEach(() => {
    vi.restoreAllMocks();
});
afterAll(() => game.close());

const mark = (id: Counter): number => MarkProxy.instance.getValue(id);
const text = (name: string): string => (game.find(name) as Label).text;

/**
 * The way in is passed as a function because openLobby has to reset the lord before the scene is
 * entered.
 */
const openDuels = (): Promise<void> => openLobby(game, () => DuelProxy.instance.gotoScene(true), "DuelUI");

async function openPart(button: string, skin: string): Promise<void> {
    game.tap(button);
    await game.until(() => game.shows(skin), skin);
    game.run(600);
}

/**
 * Looked up afresh at each call, so that a test never goes on with items from before a change.
 */
const rivals = (): DuelRivalItem[] => items(game, DuelRivalItem);

test("a lord enters from the town, fights a rival, wins and finds him beaten", async () => {
    game.tap("btnDuel");
    await game.until(() => game.shows("DuelUI"), "the arena");
    game.run(1500);
    const place = DuelProxy.instance.rankNum;
    expect([rivals().length, place > 0]).toEqual([5, true]);
    // The rival's data is kept, not his item, so that it can still be asked after the fight
    // whether he was beaten.
    const { rival } = rivals()[0];
    tapIn(game, rivals()[0]);
    await game.until(() => game.shows("DUEL_ENTER_UI"), "the rival");
    game.run(600);
    // one of his nine heroes stays at home, which he may not have meant
    LordProxy.instance.duelFu.pop();
    game.tap("btnEnter");
    game.run(600);
    // With a place left empty the game asks before it starts; this says yes.
    game.tap("btnOK");
    await game.until(() => SceneManager.instance.cur instanceof SceneBattle, "the fight");
    // The entry is counted once the battle scene is there, before there is any result.
    expect(mark(Counter.DUEL_ENTRIES)).toBe(1);
    game.run(8000);
    expect(game.shows("BATTLE_DUEL_TOP_UI")).toBe(true);
    // strike only hits units that are on the list at that moment, so the fight has to run for a
    // while first.
    strike(game, 1);
    game.run(4500);
    await goBack(game, "BATTLE_DUEL_WIN_UI", "DuelUI");
    expect([rival!.isWin, mark(Counter.DUEL_WINS), mark(Counter.DUEL_SCORE) >= 140]).toEqual([true, 1, true]);
    // A smaller number is a better place.
    expect(DuelProxy.instance.rankNum).toBeLessThan(place);
    expect(rivals()[0].imgTip.visible).toBe(true);
    // A beaten rival can't be challenged again: touching him opens no window.
    tapIn(game, rivals()[0]);
    expect(game.shows("DUEL_ENTER_UI")).toBe(false);
});

test("a rival whom nobody can fight makes room for another, and nothing is paid", async () => {
    await openDuels();
    vi.spyOn(console, "warn").mockReturnValue();
    // The first record has a hero that is null, the second has no heroes at all.
    for (const record of ['{"hero":[null]}', '{"hero":[]}']) {
        const send = vi.spyOn(Get_Player_Lord_Req.prototype, "send");
        // Only the next request is answered with the bad record; later ones go through the real
        // send. It has to be a plain function, because this is the request that receives the
        // answer.
        send.mockImplementationOnce(function (this: Get_Player_Lord_Req) {
            void this.decodeData({ code: 0, content: record, timestamp: 0 });
        });
        const { rival } = rivals()[0];
        tapIn(game, rivals()[0]);
        await game.until(() => game.shows("DUEL_ENTER_UI"), "the rival");
        game.run(600);
        // nobody could take the tenth place, so that the game doesn't ask
        game.tap("btnEnter");
        // Waits for both conditions, as the list has to be full again and the unusable rival gone
        // from it.
        await game.until(() => DuelProxy.instance.list.length === 5 && !DuelProxy.instance.list.includes(rival!), "another rival");
        game.run(600);
        expect([game.shows("DUEL_ENTER_UI"), mark(Counter.DUEL_ENTRIES)]).toEqual([false, 0]);
    }
});

test("entries are sold when none is left, and dearer each time", async () => {
    await openDuels();
    // While entries are left, the button only answers with a text and sells nothing.
    expect(answer(game, "btnAdd")).toBe(Lang.load(DuelText.ATTEMPTS_REMAIN));
    const entries = MarkProxy.instance.getVO(Counter.DUEL_ENTRIES)!;
    for (const price of [30, 50]) {
        // The counter holds the entries used, so setting it to the maximum leaves none. After the
        // purchase all 5 are there again.
        entries.cur.setv(entries.maxNum);
        const before = premium();
        press(game, "btnAdd");
        press(game, "btnOK");
        expect([before - premium(), entries.leftNum]).toEqual([price, 5]);
        expect(text("txtNum")).toContain("5");
    }
});

test("new rivals for money; when the line breaks, they can be asked for again", async () => {
    await openDuels();
    const draw = (): void => {
        press(game, "btnTime");
        press(game, "btnOK");
    };
    // The first rival is kept to tell by identity whether the list was really drawn anew.
    const [before] = DuelProxy.instance.list;
    draw();
    await game.until(() => DuelProxy.instance.list.length === 5, "new rivals");
    // The draw costs 10, which leaves 190 of the 200.
    expect([DuelProxy.instance.list[0] === before, premium()]).toEqual([false, 190]);
    game.run(600);
    // The first call fails as it would on a broken line; the mock lasts for one call, and the next
    // reaches the real method.
    const fetch = vi.spyOn(DuelProxy.instance, "checkRival").mockResolvedValueOnce(false);
    draw();
    // Gives the failed answer a turn to be handled before the next draw.
    await Promise.resolve();
    DuelProxy.instance.list = [before];
    draw();
    // The second call proves that the failed one didn't leave the button blocked.
    expect(fetch).toHaveBeenCalledTimes(2);
});

test.each(["btnAdd", "btnTime"])("what %s asks costs nothing once the arena has closed", async button => {
    await openDuels();
    const entries = MarkProxy.instance.getVO(Counter.DUEL_ENTRIES)!;
    // With all entries used, btnAdd asks about a purchase instead of refusing it.
    entries.cur.setv(entries.maxNum);
    const before = premium();
    press(game, button);
    // The arena closes only after the question is open, so the check has to be made again when the
    // lord agrees.
    vi.spyOn(DuelProxy.prototype, "isLockTime", "get").mockReturnValue(true);
    expect([answer(game, "btnOK"), premium()]).toEqual([Lang.load(DuelText.HOURS), before]);
});

test("who waits in the lobby sees it close and open, and gets rivals though the first answer is lost", async () => {
    await openDuels();
    const says = (tip: TextID): Promise<void> => game.until(() => text("txtTip") === Lang.load(tip), `tip ${tip}`);
    const flash = vi.spyOn(EffectManager, "addScreenColor");
    // The getter is replaced on the prototype, where the proxy's instance finds it. The spy is
    // kept so that the arena can be opened again later.
    const isClosed = vi.spyOn(DuelProxy.prototype, "isLockTime", "get").mockReturnValue(true);
    await says(DuelText.HOURS);
    expect(flash).not.toHaveBeenCalled();
    const closed = Lang.load(DuelText.HOURS);
    expect([rivals().length, answer(game, "btnAdd"), answer(game, "btnTime")]).toEqual([0, closed, closed]);
    // Only requests that match the pattern fail, so the first call for rivals is lost while the
    // rest of the game stays online.
    game.browser.broken = /duel_get_rival/;
    isClosed.mockReturnValue(false);
    await says(DuelText.NO_RIVAL);
    game.browser.broken = null;
    TimeProxy.instance.row(Countdown.DUEL_RIVALS).add(30);
    await says(DuelText.CHOOSE_RIVAL);
    // The flash belongs to the opening alone: none came when the arena closed, and the lost answer
    // didn't cause a second one.
    expect([rivals().length, flash.mock.calls.length]).toEqual([5, 1]);
});

test("two touches change the places of two columns", async () => {
    await openDuels();
    const columns = items(game, DuelStanceItem);
    tapIn(game, columns[0]);
    expect(columns[0].isChoose).toBe(true);
    tapIn(game, columns[3]);
    // Places 0 and 3 are exchanged and the middle ones stay, so the row was [1, 2, 3, 0] before.
    expect(LordProxy.instance.duelStance).toEqual([0, 2, 3, 1]);
    expect(columns.map(({ txtName }) => txtName.text)).toEqual([0, 2, 3, 1].map(group => Lang.DUEL_ARMY_TYPE[group]));
});

test("a team is lined up in the order of the touches, from heroes who are in no other team", async () => {
    await openDuels();
    const lord = LordProxy.instance;
    // A copy, since the comparison at the end would prove nothing if the same array were changed
    // in place.
    const second = [...lord.duelFu];
    const [first] = lord.duelMain;
    await openPart("btnTeam", "DUEL_TEAM_UI");
    // The enlarged item stands for the main team, as the change to duelMain below shows.
    tapIn(game, items(game, DuelTeamItem).find(({ scale }) => scale.x > 1)!);
    game.run(1000);
    const heroes = items(game, DuelChooseItem).map(({ data }) => data.roleInfo.id);
    expect(heroes.some(id => second.includes(id))).toBe(false);
    // The second touch on hero 0 takes him out again. Of 2, 0, 1, 0 there remain 2 and 1, in that
    // order.
    for (const i of [2, 0, 1, 0]) tapIn(game, items(game, DuelChooseItem)[i]);
    press(game, "btnOK");
    expect(lord.duelMain).toEqual([heroes[2], heroes[1]]);
    // The former first hero of the main team heads the choice, so a team's own heroes are on
    // offer. The second team is untouched.
    expect([heroes[0], lord.duelFu]).toEqual([first, second]);
    tapMask(game);
    expect([game.shows("DUEL_TEAM_UI"), items(game, DuelUI)[0].txtBR.text]).toEqual([
        false,
        Lang.load(DuelText.POWER, null, DuelProxy.instance.curBR),
    ]);
});

test("duel coins buy an offer until it is sold out; other offers cost money", async () => {
    await openDuels();
    GoodProxy.instance.addItem(Good.DUEL_COIN, 1000, false);
    await openPart("btnShop", "DUEL_SHOP_UI");
    const offers = DuelShopProxy.instance.list;
    const [offer] = offers;
    const { limitNum, price, reward } = offer.baseInfo;
    for (let i = 0; i < limitNum; i++) {
        // The offer keeps the first place until its limit is reached, so the same position can be
        // bought from each time.
        tapIn(game, items(game, DuelShopItem)[0].btnBuy);
        game.run(2000);
    }
    expect(GoodProxy.instance.getNum(Good.DUEL_COIN)).toBe(1000 - limitNum * price.amount);
    // The total is compared directly, which holds only if the lord owned none of this reward
    // before.
    expect(GoodProxy.instance.getNum(reward.id)).toBe(limitNum * reward.amount);
    // Of six offers the one sold out is gone, which leaves 5.
    expect([DuelShopProxy.instance.list.includes(offer), DuelShopProxy.instance.list.length]).toEqual([false, 5]);
    // The spy is set after the purchases, so that their saves don't count.
    const save = vi.spyOn(StoreProxy.prototype, "saveAwait");
    await tapTwice(game, "btnRefresh");
    // Two quick touches must pay only once: 200 less 10 is 190, with one refresh and a single
    // save.
    expect([DuelShopProxy.instance.list.length, premium(), mark(Counter.DUEL_SHOP_REFRESHES)]).toEqual([6, 190, 1]);
    expect(save).toHaveBeenCalledTimes(1);
});

test("chests open with the day's wins", async () => {
    await openDuels();
    MarkProxy.instance.addValue(Counter.DUEL_WINS, 3);
    await openPart("btnBox", "DUEL_BOX_UI");
    const chests = (): boolean[] => items(game, DuelBoxItem).map(({ btnGet }) => btnGet.visible);
    // Three wins are enough for the first two chests but not for the others.
    expect(chests()).toEqual([true, true, false, false]);
    const [reward] = DuelBoxProxy.instance.list[0].baseInfo.rewardArr;
    const before = GoodProxy.instance.getNum(reward.id);
    tapIn(game, items(game, DuelBoxItem)[0].btnGet);
    passRewards(game);
    // Only the opened chest loses its button; the second can still be taken.
    expect([chests(), GoodProxy.instance.getNum(reward.id) - before]).toEqual([[false, true, false, false], reward.amount]);
    expect(DuelBoxProxy.instance.saveData).toBe("1");
});

test("the mall and the rewards of the ranks open over the arena, and leave it as it was", async () => {
    await openDuels();
    await openPart("btnReward", "RANK_REWARD_UI");
    // This window is closed by touching the mask around it, while the mall has a close button of
    // its own.
    tapMask(game);
    await openPart("btnMoney", "MALL_UI");
    press(game, "btnClose");
    expect([game.shows("RANK_REWARD_UI"), game.shows("MALL_UI"), game.shows("DuelUI")]).toEqual([false, false, true]);
});
