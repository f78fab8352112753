/*
 * Plays the hero records of a town from the player's side: tokens are put into the bag, windows
 * are opened and buttons pressed, and the proxies are then asked what was recorded and paid. Every
 * test starts from a new save and enters the town afresh. The expected costs and payments come
 * from the same configuration tables by rarity, so they follow a change of those tables.
 */
import { beforeEach, expect, test } from "vitest";
import { DefineData } from "../../../src/config/DefineData";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { BookText } from "../../../src/home/book/BookText";
import { CollectItem } from "../../../src/home/book/CollectItem";
import { ConsultItem } from "../../../src/home/book/ConsultItem";
import { ConsultUI } from "../../../src/home/book/ConsultUI";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { ConsultProxy } from "../../../src/model/town/ConsultProxy";
import type { ConsultVO } from "../../../src/model/town/ConsultVO";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { townForAll } from "../../worlds/forAll";
import { own } from "../../worlds/goods";
import { enterTown } from "../../worlds/town";
import { answer, items, openWindow, passRewards, press, tapIn } from "../../worlds/window";

const game = townForAll(30);
const hero = (id: number): ConsultVO => ConsultProxy.instance.getVO(id)!;
const need = (rare: number): number => DefineData.CONSULT_NEED_TOKEN[rare].v;
const pay = (rare: number): number => DefineData.CONSULT_REWARD[rare].v;

beforeEach(async () => {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(31);
    await enterTown(game);
});

/**
 * Rarities below 2 are the ones that need no growth; the second test shows that from 2 upwards
 * tokens alone do not suffice.
 */
const common = (main: number): ConsultVO[] => ConsultProxy.instance.splitList[main].filter(({ baseInfo }) => baseInfo.rare < 2);

test("a hero is recorded for his tokens, pays once, and the third opens a reward", async () => {
    const heroes = common(0).slice(0, 3);
    const [{ baseInfo }] = heroes;
    const missing = ConsultProxy.instance.splitList[0][0];
    // Two heroes are recorded by hand, which means that status and the group's count must be
    // raised together. The one recorded through the window is then the third.
    for (const { baseInfo, status } of heroes.slice(1)) {
        status.setv(1);
        ConsultProxy.instance.numList[0]++;
        expect(baseInfo.rare).toBeLessThan(2);
    }
    // One token more than the price is given, so that exactly one must be left over after the
    // recording.
    GoodProxy.instance.addItem(baseInfo.token.id, need(baseInfo.rare) + 1, true);
    await openWindow(game, "btnConsult", "CONSULT_UI");
    // The first hero of the group has no tokens at all, and the answer must name him.
    expect([own(missing.baseInfo.token.id), answer(game, "btnOne")]).toEqual([0, expect.stringContaining(missing.roleInfo.name)]);

    const ui = items(game, ConsultUI)[0];
    // Rows are 110 high with three heroes in each, so a hero at index 7 stands in row floor(7 / 3)
    // = 2 and needs a scroll of 220.
    ui.scroll.scrollV = 110 * Math.floor(ConsultProxy.instance.splitList[0].indexOf(heroes[0]) / 3);
    game.run(200);
    // The cell is looked up after the scroll and by the identity of its data, not by its place on
    // the screen.
    const item = items(game, ConsultItem).find(({ data }) => data === heroes[0])!;
    expect(item.imgTip.visible).toBe(true);
    tapIn(game, item.imgIcon);
    press(game, "btnOne");
    expect([own(baseInfo.token.id), own(Good.INGOT), item.imgLock.visible]).toEqual([1, pay(baseInfo.rare), false]);
    passRewards(game);
    expect([game.find("btnOne"), game.find("groupOK") !== null, game.find("imgDot") !== null]).toEqual([null, true, true]);

    press(game, "btnBox");
    expect(game.shows("CONSULT_UI")).toBe(false);
    const [first] = items(game, CollectItem);
    const [reward] = first.data.baseInfo.rewardArr;
    // Recording has already paid something into the bag, so the reward is measured as a
    // difference.
    const before = own(reward.id);
    tapIn(game, first.btnGet);
    expect([own(reward.id) - before, items(game, CollectItem)[0].btnGet.visible]).toEqual([reward.amount, false]);
    passRewards(game);
    press(game, "btnClose");
    expect([game.shows("CONSULT_UI"), game.find("imgDot")]).toEqual([true, null]);
});

test("all that are complete are recorded together, but rare heroes keep their tokens until they are grown", async () => {
    const [wise, strong] = [common(2)[0], common(0)[0]];
    const [young, grown] = ConsultProxy.instance.list.filter(({ baseInfo }) => baseInfo.rare >= 2);
    // Both get the price of rarity 2, and the sum below counts pay(2) for the grown one, so the
    // test relies on the first two heroes of this filter having exactly that rarity.
    for (const { baseInfo } of [young, grown]) GoodProxy.instance.addItem(baseInfo.token.id, need(2), false);
    // The two differ in the number passed here, 9 against 10, and just the one with 10 is recorded
    // later, so the border lies between them.
    HeroProxy.instance.addEmploy(young.baseInfo.id, 9);
    HeroProxy.instance.addEmploy(grown.baseInfo.id, 10);
    await openWindow(game, "btnConsult", "CONSULT_UI");
    press(game, "btnAll");
    // So far tokens were given for the two rare heroes alone, and the answer is that there is
    // nothing to collect. Once two common heroes are complete as well, the next round records the
    // grown one along with them.
    expect(answer(game, "btnOK")).toBe(Lang.load(BookText.NOTHING_TO_COLLECT));
    for (const { baseInfo } of [wise, strong]) GoodProxy.instance.addItem(baseInfo.token.id, need(baseInfo.rare), false);
    press(game, "btnAll");
    press(game, "btnOK");
    expect([wise, strong, young, grown].map(one => hero(one.baseInfo.id).hasGet)).toEqual([true, true, false, true]);
    expect(own(Good.INGOT)).toBe(pay(wise.baseInfo.rare) + pay(strong.baseInfo.rare) + pay(2));
    const { numList } = ConsultProxy.instance;
    // What would be saved is loaded straight back, and the counts per group must come out as they
    // were before.
    ConsultProxy.instance.loadData = ConsultProxy.instance.saveData;
    expect(ConsultProxy.instance.numList).toEqual(numList);
    passRewards(game);
});
