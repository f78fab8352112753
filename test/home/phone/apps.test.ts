/*
 * Plays the apps of the phone: sign-in calendar, gifts, dialling, enemies and wiki. Before each
 * test a new save, an empty store of goods and a fixed clock are set up and the phone is opened,
 * so the tests do not depend on each other. Time passes in two ways: game.run moves the game
 * forward, while writing the recorded stamp jumps to another hour, day or month. Rewards are
 * checked by comparing what is owned with the sum of what was promised.
 */
import type { Container } from "pixi.js";
import { beforeEach, expect, test, vi } from "vitest";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { DefineData } from "../../../src/config/DefineData";
import { PhoneNumber } from "../../../src/config/ids/App";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { RowText } from "../../../src/config/RowText";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { SoundManager } from "../../../src/core/sound/SoundManager";
import { PhoneText } from "../../../src/home/phone/PhoneText";
import { PhoneWikiItem } from "../../../src/home/phone/PhoneWikiItem";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import type { RewardVO } from "../../../src/model/good/RewardVO";
import { PhoneProxy } from "../../../src/model/phone/PhoneProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { tap } from "../../touch";
import { townForAll } from "../../worlds/forAll";
import { own } from "../../worlds/goods";
import { enterTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";
import { apps, closePhone, dots, openApp, openPhone, passRewards } from "./openPhone";

/**
 * Used for the world and again for the progress that each test starts with, so the two stay in
 * step.
 */
const FLOORS = 10;
const game = townForAll(FLOORS);

const phone = (): PhoneProxy => PhoneProxy.instance;

beforeEach(async () => {
    StoreProxy.instance.startNew();
    GoodProxy.instance.startNew();
    HellProxy.instance.cur.setv(1 + FLOORS);
    // Months count from 0, so this is 9 April 2030, one minute before 13:00. The calendar
    // therefore has eight missed days, and today stands at index 8.
    TimeProxy.instance.record.stamp = TimeProxy.instance.cur.stamp = new Date(2030, 3, 9, 12, 59).getTime();
    await enterTown(game);
    await openPhone(game);
});

function press(name: string): void {
    game.tap(name);
    game.run(600);
}

/** The total amount of each good in these rewards. */
const sums = (list: readonly RewardVO[]): Map<number, number> =>
    list.reduce((all, { id, amount }) => all.set(id, (all.get(id) ?? 0) + amount), new Map<number, number>());
/**
 * Has the same keys as sums, so the two maps can be compared directly even if a good appears in
 * several rewards: amounts 2 and 3 of one good become a single 5. It matches only if none of these
 * goods were owned before.
 */
const owned = (list: readonly RewardVO[]): Map<number, number> => new Map([...sums(list).keys()].map(id => [id, own(id)]));

test("the phone tells the time, hides its apps under an open one and shows them all again next time", async () => {
    expect(textOf(game, "txtTime")).toBe(Lang.load(PhoneText.MORNING, null, "12:59"));
    // One minute more turns 12:59 into 13:00, where the greeting changes.
    TimeProxy.instance.record.stamp += 60_000;
    game.run(50);
    expect(textOf(game, "txtTime")).toBe(Lang.load(PhoneText.AFTERNOON, null, "13:00"));
    const all = apps(game);
    expect(all).toEqual(phone().curlist.map(({ baseInfo }) => baseInfo.id));
    openApp(game, 102);
    expect(apps(game)).toEqual([]);
    closePhone(game);
    expect([game.shows("PHONE_UI"), game.shows("HomeUI")]).toEqual([false, true]);
    await openPhone(game);
    // The phone was closed with the wiki open, yet it must come back with its list of apps and not
    // with the wiki.
    expect([apps(game), game.shows("PHONE_WIKI_UI")]).toEqual([all, false]);
    openApp(game, 102);
    press("btnClose");
    expect(apps(game)).toEqual(all);
    tap(game.stage, 6, 270);
    game.run(300);
    expect(game.shows("PHONE_UI")).toBe(false);
});

test("a day is signed once, on that day; the dot goes out at once", () => {
    const app = phone().getVO(2);
    const today = app.dailyReward[8];
    expect(dots(game)).toContain(2);
    openApp(game, 2);
    press("btnSign");
    expect([own(today.id), app.signNum, game.find("btnSign")]).toEqual([today.amount, 1, null]);
    press("btnClose");
    expect(dots(game)).not.toContain(2);
    // The app is opened a second time, because a button hidden for the moment could return when
    // the window is built anew.
    openApp(game, 2);
    expect(game.find("btnSign")).toBeNull();
});

test("whoever looks at the month while a new day begins signs the new day, and pays for no month that is over", () => {
    const app = phone().getVO(2);
    openApp(game, 2);
    // A day in milliseconds. The window was drawn for the ninth, but the signature has to land on
    // the tenth, at index 9, and the second press must not add another.
    TimeProxy.instance.record.stamp += 86_400_000;
    press("btnSign");
    press("btnSign");
    expect([app.list[8].v, app.list[9].v]).toEqual([0, 1]);

    GoodProxy.instance.addItem(Good.INGOT, 1000, false);
    press("btnResign");
    // The question was asked in April and is answered on 1 May. The month it was about is over, so
    // the 1000 ingots must stay untouched.
    TimeProxy.instance.record.stamp = new Date(2030, 4, 1).getTime();
    press("btnOK");
    expect([app.signNum, own(Good.INGOT)]).toEqual([1, 1000]);
    closePhone(game);
});

test("who cannot pay for missed days makes up none", () => {
    const app = phone().getVO(2);
    // Eight days lie before the ninth. The purse is one ingot short, and then no day is made up,
    // not even the seven that could be paid.
    const cost = 8 * DefineData.RESIGN_COST.v;
    GoodProxy.instance.addItem(Good.INGOT, cost - 1, false);
    openApp(game, 2);
    press("btnResign");
    press("btnOK");
    expect([app.signNum, own(Good.INGOT)]).toEqual([0, cost - 1]);
    closePhone(game);
});

test("made-up days bring what they would have brought", () => {
    const app = phone().getVO(2);
    const rewards = app.dailyReward.slice(0, 8);
    const cost = 8 * DefineData.RESIGN_COST.v;
    GoodProxy.instance.addItem(Good.INGOT, cost, false);
    openApp(game, 2);
    press("btnResign");
    press("btnOK");
    expect([app.signNum, owned(rewards)]).toEqual([8, sums(rewards)]);
    passRewards(game);
    // Read after the rewards of the made-up days have arrived, since those may contain the same
    // goods. The bonus is then measured as the difference.
    const before = owned(app.amassReward.slice(0, 2));
    press("btnGet");
    // Eight signed days reach the first two bonus steps, and one press takes both.
    expect(app.amassMark.v).toBe(2);
    // Adding each amount to the old stock is right as long as the two rewards are different goods.
    for (const { id, amount } of app.amassReward.slice(0, 2)) expect(own(id)).toBe(before.get(id)! + amount);
    passRewards(game);
    // With nothing left to take, another touch must not move the mark.
    game.press("btnGet");
    game.release("btnGet");
    expect(app.amassMark.v).toBe(2);
});

test("of the seven gifts those of the reached days are taken together; with the last one the app goes", async () => {
    const app = phone().getVO(3);
    // The first number is the day reached, the others mark the gifts taken. On day 3 with the
    // first one taken, the second and third are due, which is slice(1, 3).
    app.loadData = [3, 1];
    const due = app.rewardArr.slice(1, 3);
    openApp(game, 3);
    press("btnGet");
    expect([app.saveData, owned(due)]).toEqual([[3, 1, 1, 1, 0, 0, 0, 0], sums(due)]);
    passRewards(game);
    game.press("btnGet");
    game.release("btnGet");
    expect(game.shows("REWARD_GET_UI")).toBe(false);
    // Six marks for seven gifts: the missing last one counts as not taken, so it is the one
    // fetched here.
    app.loadData = [7, 1, 1, 1, 1, 1, 1];
    press("btnClose");
    openApp(game, 3);
    press("btnGet");
    passRewards(game);
    expect(game.find("btnGet")).toBeNull();
    closePhone(game);
    // The app leaves the list when the phone is opened again, so it is closed and reopened before
    // the check.
    await openPhone(game);
    expect(apps(game)).not.toContain(3);
});

function type(number: string): void {
    for (const digit of number) press(`btnNum${digit}`);
}

function dial(number: string): void {
    type(number);
    // A plain tap without running time, so that the status can be read right after dialling.
    game.tap("btnDial");
}

const status = (): string | undefined => textOf(game, "txtStatus");

function hangUp(): void {
    press("btnOff");
}

test("a right number rings, is answered and pays once; a hung-up call is none", async () => {
    const play = vi.spyOn(SoundManager.audio, "play");
    const gift = ConfigGame.instance.getReward(phone().getVO(101).getVO(PhoneNumber.SHEEP)!.baseInfo.getArg(0))!;
    openApp(game, 101);
    // Without a number no call begins, so there is no status to find.
    game.tap("btnDial");
    expect(game.find("txtStatus")).toBeNull();
    dial("123456");
    expect([status(), textOf(game, "txtName")]).toEqual([Lang.load(PhoneText.NO_SUCH_NUMBER), "123456"]);
    hangUp();
    type("99");
    // One press clears the whole number and not just its last digit.
    press("btnDel");
    expect(textOf(game, "txtNum")).toBeFalsy();

    dial("12345");
    game.run(1500);
    expect(status()).toBe(Lang.load(PhoneText.DIALLING));
    hangUp();
    // The answered call below needs 4300, so 5000 is long enough for the gift to arrive if hanging
    // up had not ended the call.
    game.run(5000);
    expect(owned(gift)).toEqual(new Map(gift.map(({ id }) => [id, 0])));

    // Forgets the ringing of the earlier calls, so that the count below belongs to this one.
    play.mockClear();
    dial("12345");
    game.run(4300);
    expect([status(), game.shows("DIALOG_UI")]).toEqual([Lang.load(PhoneText.CONNECTED), true]);
    expect(play.mock.calls.filter(([name]) => name === "AUDIO_CALL1").length).toBeGreaterThanOrEqual(2);
    // Skipping the talk still ends the call properly: it is hung up from the other side and the
    // gift is paid.
    press("btnSkip");
    expect([status(), owned(gift)]).toEqual([Lang.load(PhoneText.HUNG_UP), sums(gift)]);
    passRewards(game);
    hangUp();
    dial("12345");
    expect(status()).toBe(Lang.load(PhoneText.OUT_OF_REACH));
    closePhone(game);
    await openPhone(game);
    // After the answered call the phone offers another app, seen once it is opened again.
    expect(apps(game)).toContain(103);
    // The spy sits on the shared sound object and would otherwise reach into the following tests.
    play.mockRestore();
});

test("an enemy is told of once his floor is passed", () => {
    const enemies = ConfigGame.instance.phoneEnemies;
    // The progress stands exactly on the sixth enemy's floor. That is not yet past it, so he stays
    // locked while the first one can be read.
    HellProxy.instance.cur.setv(enemies[5].arg);
    openApp(game, 104);
    const role = ConfigGame.instance.getRoleInfo(enemies[0].roleID)!;
    expect([textOf(game, "txtType"), textOf(game, "txtSkill"), textOf(game, "txtLock")]).toEqual([
        Lang.UNIT_NAME[role.type],
        Lang.load(PhoneText.ENEMY_NO_SKILL),
        undefined,
    ]);
    // Rows are 69 high and begin at 114, so the sixth is touched at 114 + 345 + 20 = 479.
    tap(game.stage, 190, 114 + 5 * 69 + 20);
    game.run(50);
    expect([textOf(game, "txtType"), textOf(game, "txtLock")]).toEqual([undefined, Lang.load(RowText.ENEMY_FLOOR, null, enemies[5].arg)]);
});

const tiles = (node: Container = game.stage): PhoneWikiItem[] =>
    !node.visible ? [] : node instanceof PhoneWikiItem ? [node] : node.children.flatMap(child => tiles(child));

test("the wiki lists the goods of two kinds, the common ones first", () => {
    openApp(game, 102);
    // The wiki opens on the first kind, so the tab is pressed once, after that one has been
    // checked.
    for (const label of [1, 2]) {
        game.run(3000);
        const goods = tiles().map(({ data }) => data);
        expect(goods.length).toBeGreaterThan(5);
        expect(goods.every(good => good.label === label && good.hasWiki)).toBe(true);
        // One number for both sorting rules: quality 1 with id 1095 gives 11095 and quality 2 with
        // id 3 gives 20003, so quality decides first. This holds as long as ids stay below 10,000.
        const order = goods.map(({ quality, id }) => 10_000 * quality + id);
        expect(order).toEqual([...order].sort((a, b) => a - b));
        if (label === 1) press("btnTab1");
    }
});

test("dots follow the state while the phone is open", () => {
    // On day 1 with the first gift taken nothing is due in app 3, so after the event only the
    // unsigned calendar keeps its dot.
    phone().getVO(3).loadData = [1, 1];
    EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    expect(dots(game)).toEqual([2]);
});
