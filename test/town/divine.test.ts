/*
 * Tests the diviner's draws, hexagram readings and omen shop, mostly by tapping the real window,
 * and for the finer rules of a lot by calling DivineChouHandler directly. Chance is under control
 * throughout: Random.next is a spy that gives one half unless a test queues or sets other values.
 * The tests then compare goods, counters and heroes in the proxies with what the window shows. The
 * spy on saving lets one test hold a save open to see that the result waits for it.
 */
import type { Container } from "pixi.js";
import { afterAll, beforeAll, beforeEach, expect, type MockInstance, test, vi } from "vitest";
import { CommonText } from "../../src/config/CommonText";
import { ConfigGame } from "../../src/config/ConfigGame";
import { DefineData } from "../../src/config/DefineData";
import { Counter } from "../../src/config/ids/Counter";
import { Npc } from "../../src/config/ids/Npc";
import { Lang } from "../../src/config/Lang";
import { ArrayUtils } from "../../src/core/utils/ArrayUtils";
import { Random } from "../../src/engine/Random";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { HeroProxy } from "../../src/model/hero/HeroProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import type { MarkVO } from "../../src/model/mark/MarkVO";
import type { Divine_Reward_Hero_VO } from "../../src/model/town/Divine_Reward_Hero_VO";
import { DivineChouHandler } from "../../src/model/town/DivineChouHandler";
import { DivineShopProxy } from "../../src/model/town/DivineShopProxy";
import { DivineShopVO } from "../../src/model/town/DivineShopVO";
import { DivineTokenProxy } from "../../src/model/town/DivineTokenProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { DivineResultItem } from "../../src/town/divine/DivineResultItem";
import { DivineText } from "../../src/town/divine/DivineText";
import { UiText } from "../../src/ui/UiText";
import { tap } from "../touch";
import { townForAll } from "../worlds/forAll";
import { give, own } from "../worlds/goods";
import { tapMask, textOf } from "../worlds/uiGame";
import { answer, press } from "../worlds/window";
import { settleIn, visit } from "./visits";

const [SILK, INGOT, OMENS, TICKET] = [1006, 1001, 1010, 1710];
const HALF = 0.5;
let chance: MockInstance<typeof Random.next>;
let save: MockInstance<StoreProxy["saveAwait"]>;

beforeAll(() => {
    // With a fixed random number every draw gives a good of the second drop.
    chance = vi.spyOn(Random, "next").mockReturnValue(HALF);
    // Without a queued answer this spy still calls the real method, so saving works as usual in
    // the other tests.
    save = vi.spyOn(StoreProxy.prototype, "saveAwait");
});
const game = townForAll(3);
afterAll(() => {
    save.mockRestore();
    chance.mockRestore();
});
beforeEach(async () => {
    // The reset drops single values that a test queued but did not use, which would otherwise
    // shift the draws of the next test. It also clears the fixed value, so that is set again.
    chance.mockReset().mockReturnValue(HALF);
    await settleIn(game, 3);
});

const mark = (id: Counter): MarkVO => MarkProxy.instance.getVO(id)!;
/**
 * Walks the stage depth first and skips invisible branches, so lots in a hidden window are not
 * counted. A found lot is not searched any further.
 */
const lots = (node: Container = game.stage): DivineResultItem[] =>
    !node.visible ? [] : node instanceof DivineResultItem ? [node] : node.children.flatMap(child => lots(child));

/** Taps a button and closes all results. */
async function draw(button: string): Promise<number> {
    game.tap(button);
    await game.until(() => game.shows("DIVINE_RESULT_UI"), "the lots");
    await game.until(() => game.find("txtTip") !== null, "their meaning");
    // The lots are counted while their window is still open, since lots() finds only what is on
    // the stage.
    const { length } = lots();
    game.run(400);
    // At most two taps may be needed; the loop stops sooner if the first one closes the window, so
    // that no tap falls on what lies below.
    for (let taps = 0; taps < 2 && game.shows("DIVINE_RESULT_UI"); taps++) {
        tapMask(game);
        game.run(100);
    }
    expect(game.shows("DIVINE_RESULT_UI")).toBe(false);
    return length;
}

test("the free draw comes first, then tickets, up to ten at once, then ingots; a new day brings a free one", async () => {
    await visit(game, 102);
    expect(textOf(game, "txtOne")).toBe(Lang.load(CommonText.FREE));
    expect([await draw("btnOne"), own(SILK), own(OMENS)]).toEqual([1, 1, 10]);
    const price = DefineData.DIVINE_BUY_ONE.v;
    expect(textOf(game, "txtOne")).toBe(String(price));
    // The free draw is used up and there are no ingots, so the draw is refused and the silk stays
    // at 1.
    expect(answer(game, "btnOne")).toBe(Lang.load(UiText.LACK, null, GoodProxy.instance.getInfo(INGOT)!.name));
    expect(own(SILK)).toBe(1);
    give(TICKET, 12);
    press(game, "btnFeel");
    press(game, "btnFunc");
    // Ten of the twelve tickets go in one draw. Omens rise by ten a lot: 10 + 100 = 110, and the
    // last two tickets bring them to 130.
    expect(textOf(game, "txtOne")).toBe("10/12");
    expect([await draw("btnOne"), own(TICKET), own(OMENS)]).toEqual([10, 2, 110]);
    expect([await draw("btnOne"), own(TICKET), own(OMENS)]).toEqual([2, 0, 130]);
    give(INGOT, price + 1);
    // One ingot more than the price is given, so exactly one must remain. Silk has grown with each
    // lot: 1 + 10 + 2 + 1 = 14.
    expect([await draw("btnOne"), own(INGOT), own(SILK)]).toEqual([1, 1, 14]);
    StoreProxy.instance.dailyRefresh();
    // The single ingot is still there after this draw, which shows that the new day's draw was
    // free.
    expect([await draw("btnOne"), own(INGOT)]).toEqual([1, 1]);
});

test("the first ten draws bring a chosen general, later ones a great one after enough tries", async () => {
    const heroes = (): number[] => LordProxy.instance.vo.hero.list.map(hero => hero.heroInfo.id);
    await visit(game, 102);
    give(INGOT, 2 * DefineData.DIVINE_BUY_TEN.v);
    // The ids are copied before the draw, so that the new generals can be told from those the lord
    // already had.
    const known = heroes();
    // Ten lots paid at once bring 120 omens, where ten lots for tickets bring 100.
    expect([await draw("btnTen"), own(SILK), own(OMENS), mark(Counter.TEN_DRAWS).cur.v]).toEqual([10, 10, 120, 1]);
    const [first, ...others] = heroes().filter(id => !known.includes(id));
    // Exactly one new general may come with the first ten, and he must be on the list of the first
    // divine_hero row.
    expect(others).toEqual([]);
    expect(ArrayUtils.snumToNumArr(ConfigGame.instance.dict.divine_hero[0].list)).toContain(first);
    // Setting the counter to its maximum stands for all the tries in between. The label must then
    // promise a great general, and the draw that brings him puts the counter back to 0.
    mark(Counter.TEN_DRAWS).cur.setv(mark(Counter.TEN_DRAWS).maxNum);
    press(game, "btnFeel");
    press(game, "btnFunc");
    expect(textOf(game, "txtLeft")).toBe(Lang.load(DivineText.SURE_NEXT));
    chance.mockReturnValue(0.52);
    expect([await draw("btnTen"), own(INGOT), mark(Counter.TEN_DRAWS).cur.v]).toEqual([10, 0, 0]);
    // This general must be neither one of the old ones nor the one from the first ten, so the
    // second draw has to bring somebody new.
    const second = heroes().find(id => id !== first && !known.includes(id))!;
    expect(HeroProxy.instance.getInfo(second)!.rare).toBe(2);
});

test("what was drawn is saved before it is seen", async () => {
    await visit(game, 102);
    // Keeps the resolver of the pending save, so that the test decides when the save is done.
    let saved = (_done: boolean): void => {};
    save.mockReturnValueOnce(
        new Promise(done => {
            saved = done;
        }),
    );
    press(game, "btnOne");
    // The silk is already in the lord's goods, but the window has to stay closed as long as the
    // save is pending.
    expect([own(SILK), game.shows("DIVINE_RESULT_UI")]).toEqual([1, false]);
    saved(true);
    await game.until(() => game.shows("DIVINE_RESULT_UI"), "the lot");
});

test("hexagrams bring tokens of the hero on the board until one is right", async () => {
    await visit(game, 102);
    give(OMENS, 100);
    game.press("btnTokenOne");
    game.release("btnTokenOne");
    // No hero is on the board yet, so holding the button costs no omens.
    expect(own(OMENS)).toBe(100);
    press(game, "btnAdd");
    const [entry] = DivineTokenProxy.instance.curList;
    // The point lies inside the group of heroes; the name read below proves that the tap chose the
    // first entry of curList.
    const { x, y } = game.find("group")!.toGlobal({ x: 60, y: 40 });
    tap(game.stage, x, y);
    game.run(500);
    expect(textOf(game, "txtName")).toBe(entry.roleInfo.name);
    const tokens = (): number => own(entry.heroInfo.token.id);
    const { v: rate } = entry.rate;
    // A reading that misses costs 10 omens, gives 2 tokens with chance at one half, and raises the
    // rate by 3.
    expect([await draw("btnTokenOne"), own(OMENS), tokens(), entry.rate.v]).toEqual([1, 90, 2, rate + 3]);

    // the third reading is the right one, as it has the whole range to draw from
    let readings = 0;
    // Replacing add keeps the rate from growing by itself. The first two readings miss, and the
    // second call sets the rate to 100.
    const add = vi.spyOn(entry, "add").mockImplementation(() => {
        if (++readings === 2) entry.rate.setv(100);
    });
    const range = vi.spyOn(entry.baseInfo, "randValue", "get").mockReturnValue(10);
    press(game, "btnTokenAll");
    game.tap("btnOK");
    await game.until(() => game.shows("DIVINE_RESULT_UI"), "the hexagrams");
    // Three readings cost 30 omens, from 90 to 60. The tokens go from 2 to 16, which fits two
    // misses at 2 each and a right reading at 10.
    expect([lots().length, own(OMENS), tokens()]).toEqual([3, 60, 16]);
    await game.until(() => game.find("txtTitle") !== null, "what they mean");
    expect(textOf(game, "txtTitle")).toContain("算准了");
    add.mockRestore();
    range.mockRestore();
});

test("the diviner sells each offer once, for omens; a ticket pays for the next draw", async () => {
    await visit(game, 102);
    const { list, configs } = DivineShopProxy.instance;
    // The first offer is replaced by one that sells tickets, so that the test does not depend on
    // what the shop happened to offer.
    list[0] = new DivineShopVO(configs.find(({ rewardVO }) => rewardVO.id === TICKET)!);
    const [offer] = list;
    const { price, rewardVO } = offer.baseInfo;
    // The free draws are marked as used, as the button would otherwise show a free draw in place
    // of the price.
    mark(Counter.FREE_DRAWS).cur.setv(mark(Counter.FREE_DRAWS).maxNum);
    give(OMENS, price);
    press(game, "btnFeel");
    press(game, "btnFunc");
    expect(textOf(game, "txtOne")).toBe(String(DefineData.DIVINE_BUY_ONE.v));
    const { x, y } = game.find("txtScore")!.parent!.toGlobal({ x: 640 + 196, y: 90 + 38 });
    // The second tap on the same offer must change nothing: the tickets come once, and the offer
    // is marked as taken.
    for (let i = 0; i < 2; i++) {
        tap(game.stage, x, y);
        game.run(100);
    }
    expect([own(OMENS), own(TICKET), offer.hasGet]).toEqual([0, rewardVO.amount, true]);
    // The button now counts tickets instead of naming the ingot price.
    expect(textOf(game, "txtOne")).toBe(String(rewardVO.amount));
});

/**
 * Values for Random.next that lead handleOne to a hero of rarity 0, and to three or four stars for
 * him.
 */
const RARE_0 = 0.6;
const STAR_3 = 0.9;
const STAR_4 = 0.95;

test.each([
    { case: "a new hero comes with his stars", owned: -1, star: STAR_3, now: 3, tokens: false },
    { case: "a known one with as many leaves tokens", owned: 3, star: STAR_3, now: 3, tokens: true },
    { case: "a known one with fewer rises", owned: 3, star: STAR_4, now: 4, tokens: false },
])("$case", ({ owned, star, now, tokens }) => {
    const { id, token } = HeroProxy.instance.configs.find(row => row.rare === 0)!;
    // An owned value of -1 means that the lord does not have the hero at all.
    if (owned >= 0) HeroProxy.instance.addEmploy(id, owned);
    // The order matters, as each call of Random.next takes the next value: first the kind of lot,
    // then the stars, then the hero, where 0 picks the first of his rarity.
    chance.mockReturnValueOnce(RARE_0).mockReturnValueOnce(star).mockReturnValueOnce(0);
    new DivineChouHandler().handleOne(1, false);
    // A hero owned with 3 stars and drawn with 3 keeps them and leaves his tokens; drawn with 4 he
    // rises to 4 and leaves none.
    expect([HeroProxy.instance.getStarNum(id), own(token.id)]).toEqual([now, tokens ? token.amount : 0]);
});

test.each([
    { paid: false, rare: 1 },
    { paid: true, rare: 2 },
])("lot 95 is a hero of rarity $rare when paid: $paid", ({ paid, rare }) => {
    // Both cases draw with the same value, so the rarity can differ only because of the paid flag.
    chance.mockReturnValueOnce(0.945);
    const [result] = new DivineChouHandler().handleOne(1, paid);
    expect((result as Divine_Reward_Hero_VO).heroInfo.rare).toBe(rare);
});

test("whom the diviner likes is lucky now and then", () => {
    LordProxy.instance.vo.npc.getVO(Npc.DIVINER)!.value.setv(200);
    // With favour at 200 a first value of 0.005 counts as lucky, and the hero then comes with
    // rarity 2 and two stars.
    chance.mockReturnValueOnce(0.005).mockReturnValueOnce(0);
    const [result] = new DivineChouHandler().handleOne(1, false);
    expect(result).toMatchObject({ lucky: true, star: 2, heroInfo: { rare: 2 } });
});
