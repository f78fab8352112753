/*
 * Covers the two uses of the practice place: two heroes exchanging their levels, and heroes
 * gaining experience on the ground. Each test starts from a fresh settlement, replaces the lord's
 * heroes through call and then visits the place. The small helpers tap by index, so what an index
 * means depends on which heroes are on offer at that moment.
 */
import { beforeEach, expect, test } from "vitest";
import { DefineData } from "../../src/config/DefineData";
import { Good } from "../../src/config/ids/Good";
import { Lang } from "../../src/config/Lang";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { HeroGameVO } from "../../src/model/hero/HeroGameVO";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { PracticeProxy } from "../../src/model/town/PracticeProxy";
import { HeroChooseItem } from "../../src/town/practice/HeroChooseItem";
import { PracticeExpItem } from "../../src/town/practice/PracticeExpItem";
import { PracticeSwapItem } from "../../src/town/practice/PracticeSwapItem";
import { PracticeText } from "../../src/town/practice/PracticeText";
import { townForAll } from "../worlds/forAll";
import { own } from "../worlds/goods";
import { tapMask, textOf } from "../worlds/uiGame";
import { answer, items, nextDay, press, tapIn } from "../worlds/window";
import { settleIn, visit } from "./visits";

const game = townForAll(90);

beforeEach(() => settleIn(game, 90));

/** Heroes of these levels and stars serve a lord of level 90. */
function call(...ranks: [level: number, star: number][]): HeroGameVO[] {
    const { vo } = LordProxy.instance;
    vo.level.setv(90);
    // Ids run from 601 in the order of the arguments, so the heroes differ and the result can be
    // taken apart in the same order.
    vo.hero.list = ranks.map(([level, star], i) => {
        const hero = new HeroGameVO(601 + i, vo);
        hero.level.setv(level);
        hero.star.setv(star);
        return hero;
    });
    return vo.hero.list;
}

const offered = (): HeroGameVO[] => items(game, HeroChooseItem).map(({ data }) => data);
const choose = (index: number): void => tapIn(game, items(game, HeroChooseItem)[index]);
const enter = (index: number): void => tapIn(game, items(game, PracticeExpItem)[index]);

/**
 * Index 0 serves for both slots because a hero who has been chosen no longer heads the offer for
 * the second one.
 */
function pair(): void {
    for (const index of [0, 1]) {
        tapIn(game, items(game, PracticeSwapItem)[index]);
        choose(0);
    }
}

// Levels 50 and 40 change for free, 60 and 40 for 700 ingots. In the second case the lower hero
// has more stars, which keeps the exchange allowed.
test.each([
    {
        case: "low levels for nothing",
        ranks: [
            [50, 3],
            [40, 3],
        ],
        price: 0,
    },
    {
        case: "high levels for a price",
        ranks: [
            [60, 3],
            [40, 5],
        ],
        price: 700,
    },
] as { case: string; ranks: [number, number][]; price: number }[])("two heroes change $case", async ({ ranks, price }) => {
    const [a, b] = call(...ranks);
    GoodProxy.instance.addItem(Good.INGOT, 1000, false);
    await visit(game, 204);
    pair();
    expect(textOf(game, "txtMoney")).toBe(String(price));
    // Experience gathered within the old level is not carried over, so these 77 must be gone after
    // the exchange.
    a.curExp.setv(77);
    press(game, "btnSwap");
    press(game, "btnOK");
    expect([a.level.v, b.level.v, a.curExp.v, own(Good.INGOT)]).toEqual([ranks[1][0], ranks[0][0], 0, 1000 - price]);
    // The points follow the new level: b rises from 40 and ends with 50 in the first case and 60
    // in the second.
    expect(b.curDot.v).toBe(ranks[0][0]);
});

test("who is above the other in level and star keeps his level", async () => {
    // Both level and star are higher here. With equal stars, as in the other tests, the exchange
    // is accepted.
    const [a] = call([50, 3], [40, 2]);
    await visit(game, 204);
    pair();
    expect([answer(game, "btnSwap"), a.level.v]).toEqual([Lang.load(PracticeText.NO_SWAP), 50]);
});

test("who stands in the change of levels leaves it for the practice ground", async () => {
    const [, , student] = call([50, 3], [40, 3], [30, 3]);
    await visit(game, 204);
    pair();
    const chosen = (): number => items(game, PracticeSwapItem).filter(({ vo }) => vo).length;
    enter(0);
    // The third hero stands in neither slot, so sending him to the ground leaves the pair as it
    // is.
    choose(offered().indexOf(student));
    const before = chosen();
    enter(1);
    // With the student gone, the offer holds the two of the pair. Taking one of them empties both
    // slots, and the button has nothing left to exchange.
    choose(0);
    expect([before, chosen(), game.find("btnSwap")]).toEqual([2, 0, expect.objectContaining({ enabled: false })]);
});

test("midnight leaves the two whom the lord has chosen", async () => {
    const [a, b] = call([50, 3], [40, 3]);
    await visit(game, 204);
    pair();
    press(game, "btnSwap");
    // The day turns while the question is open, and the answer must still reach the same two
    // heroes.
    nextDay();
    press(game, "btnOK");
    expect([a.level.v, b.level.v]).toEqual([40, 50]);
});

test("the ground grows to level five", async () => {
    for (const { id } of DefineData.PRACTICE_LEVEL_NEED.flat()) GoodProxy.instance.addItem(id, 1e7, false);
    await visit(game, 204);
    // The ground starts at level one, so four steps lead to five, where the button disappears.
    for (let i = 0; i < 4; i++) press(game, "btnLevel");
    expect([PracticeProxy.instance.level, game.find("btnLevel"), game.shows("GOOD_ITEM")]).toEqual([5, null, false]);
});

test("heroes practise by themselves, also after the lord has left, and come out when they may go no further", async () => {
    const [student, , master] = call([10, 5], [12, 5], [90, 5]);
    await visit(game, 204);
    // Cleared first, so that finding it true later shows that practice asked for a save.
    SceneManager.willSave = false;
    enter(0);
    // The master already has the lord's level of 90 and could gain nothing, so he is not offered.
    expect(offered()).not.toContain(master);
    choose(0);
    enter(1);
    // One is in the ground and one is at the limit, which leaves the hero of level 12.
    expect(offered()).toHaveLength(1);
    tapMask(game);
    game.run(500);
    // A place the ground has not yet opened does not bring up the choice of heroes.
    enter(3);
    expect(game.shows("HERO_CHOOSE_UI")).toBe(false);
    const [place] = PracticeProxy.instance.list;
    expect([place.heroID.v, place.curExp.v, SceneManager.willSave]).toEqual([student.roleInfo.id, 58, true]);
    PracticeProxy.instance.countOffline(600);
    // Time away is counted in one go; the student gains levels until he may go no further, and
    // then his place becomes free.
    expect([place.hasHero, student.level.v > 10]).toEqual([false, true]);
    enter(0);
    choose(0);
    // Tapping a place that is taken asks whether to end the practice, and btnOK sends the hero
    // out.
    enter(0);
    press(game, "btnOK");
    expect(place.hasHero).toBe(false);
});
