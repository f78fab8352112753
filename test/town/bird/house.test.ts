/*
 * Looks after the birds of a house: catching, raising, feeding and cooking them. The helper
 * openHouse makes the birds a test asks for and empties the bags before the visit, so the goods
 * given in a test are all it has to spend. The results are read from BirdProxy's list, the bags
 * and the counter of failed catches, next to the texts of the windows.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Counter } from "../../../src/config/ids/Counter";
import { Lang } from "../../../src/config/Lang";
import { Random } from "../../../src/engine/Random";
import { BirdProxy } from "../../../src/model/bird/BirdProxy";
import type { BirdVO } from "../../../src/model/bird/BirdVO";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { HonorProxy } from "../../../src/model/task/HonorProxy";
import { BirdBagItem } from "../../../src/town/bird/BirdBagItem";
import { BirdCookItem } from "../../../src/town/bird/BirdCookItem";
import { BirdText } from "../../../src/town/bird/BirdText";
import { RewardItem } from "../../../src/ui/items/RewardItem";
import { townForAll } from "../../worlds/forAll";
import { give, own } from "../../worlds/goods";
import { tapMask, textOf } from "../../worlds/uiGame";
import { answer, items, press, tapIn } from "../../worlds/window";
import { openHouse } from "./keeper";

const [FOOD, BAIT, JELLY] = [1019, 1027, 1028];
const game = townForAll(90);

afterEach(() => vi.restoreAllMocks());

const birds = (): BirdVO[] => BirdProxy.instance.list;
const failures = (): number => MarkProxy.instance.getValue(Counter.FAILED_CATCHES);
const touchBird = (index = 0): void => tapIn(game, items(game, BirdBagItem)[index]);

test("one bait needs luck, which grows with every failure; five never fail", async () => {
    await openHouse(game);
    press(game, "btnCatch");
    // Without bait the tap offers a purchase instead of a try.
    press(game, "btnTree0");
    expect(game.shows("QUICK_BUY_UI")).toBe(true);
    tapMask(game);
    // Eight baits cover the whole test: one for the failure and five for the sure catch leave 2,
    // enough for the last try.
    give(BAIT, 8);
    // A roll of 0.99 makes the single bait fail, which raises the next chance shown to 10.
    const luck = vi.spyOn(Random, "next").mockReturnValue(0.99);
    game.tap("btnTree0");
    await game.settle();
    expect([birds().length, failures(), textOf(game, "txtRate")]).toEqual([0, 1, Lang.load(BirdText.CATCH_CHANCE, null, 10)]);
    // Real chance returns here, so the five baits must succeed whatever is rolled.
    luck.mockRestore();

    press(game, "btnTree1");
    await game.settle();
    // The sure catch leaves the failures at 1; it does not use up the luck gathered so far.
    expect([game.shows("BIRD_GET_UI"), birds().length, failures(), own(BAIT)]).toEqual([true, 1, 1, 2]);
    tapMask(game);
    game.run(500);

    // After 19 failures one bait catches even with real chance, and that success sets the count
    // back to 0.
    MarkProxy.instance.getVO(Counter.FAILED_CATCHES)!.cur.setv(19);
    press(game, "btnTree0");
    await game.settle();
    expect([birds().length, failures()]).toEqual([2, 0]);
    press(game, "btnSkin");
    expect([game.shows("BIRD_GET_UI"), textOf(game, "txtDes")]).toEqual([false, birds()[1].baseInfo.des]);
    tapMask(game);
    game.run(500);
    press(game, "btnClose");
    expect(items(game, BirdBagItem).length).toBe(2);
});

test("a full house takes neither birds nor bait", async () => {
    await openHouse(game, ...Array.from({ length: 10 }, () => ({})));
    give(BAIT, 9);
    press(game, "btnCatch");
    // Nine baits would pay for either tree, so only the ten birds can be the reason for the
    // refusal.
    for (const tree of ["btnTree0", "btnTree1"]) expect(answer(game, tree)).toBe(Lang.load(BirdText.HOUSE_FULL));
    expect([birds().length, own(BAIT)]).toEqual([10, 9]);
    press(game, "btnClose");
});

test("held, the button raises a bird until its food or its levels run out; wounds stay", async () => {
    const [bird] = await openHouse(game, {});
    const { needArr, maxLevel } = bird.baseInfo;
    // This is the exact cost of three levels, from 1 to 4, so the jelly runs out while the button
    // is still held.
    give(JELLY, needArr[0].v + needArr[1].v + needArr[2].v);
    touchBird();
    game.press("btnLevel");
    game.run(4000);
    game.release("btnLevel");
    // Raising lifts the maximum from 100 to 400 but does not heal: the bird keeps its 100.
    expect([bird.level.v, own(JELLY), bird.curHP.v, bird.hp.v]).toEqual([4, 0, 100, 400]);
    game.run(4000);
    give(JELLY, 10_000);
    // The level is set directly, so updateAtt has to bring the other values in line. With 10,000
    // jelly in the bag, it is the top level that ends the raising.
    bird.level.setv(maxLevel - 1);
    bird.updateAtt();
    game.press("btnLevel");
    game.run(2000);
    game.release("btnLevel");
    expect([bird.level.v, textOf(game, "txtLevelNeed")]).toEqual([maxLevel, Lang.load(BirdText.LEVEL_FULL)]);

    give(FOOD, 2);
    press(game, "btnFeed");
    // One portion fills the bird completely, however much was missing; a full bird then takes
    // none.
    expect([bird.hpPer, own(FOOD)]).toEqual([1, 1]);
    expect(answer(game, "btnFeed")).toBe(Lang.load(BirdText.NOT_HUNGRY));
    expect(own(FOOD)).toBe(1);
});

test("a plain bird goes straight into the pot, a precious one after a question", async () => {
    // Quality 3 goes without a question, quality 4 is asked about.
    const [precious, plain] = await openHouse(game, { quality: 4, level: 9 }, { quality: 3 });
    touchBird(1);
    press(game, "btnCook");
    await game.settle();
    expect([birds(), game.shows("BIRD_COOK_RESULT_UI"), GoodProxy.instance.list.length > 0]).toEqual([[precious], true, true]);
    // The check above compares contents; this one makes sure by identity that the cooked bird
    // itself is gone.
    expect(birds()).not.toContain(plain);
    tapMask(game);
    game.run(500);
    touchBird();
    press(game, "btnCook", 1000);
    expect(textOf(game, "txtInfor")).toContain(Lang.BIRD_QUALITY_NAME[4]);
    // Until btnOK is pressed, the precious bird stays in the list.
    expect(birds()).toEqual([precious]);
    press(game, "btnOK");
    await game.settle();
    expect([birds(), items(game, BirdBagItem)]).toEqual([[], []]);
    tapMask(game);
    game.run(500);
    expect(answer(game, "btnCook")).toBe(Lang.load(BirdText.NONE_TO_COOK));
});

test("several birds make one meal", async () => {
    const [best] = await openHouse(game, { level: 9 }, {}, {}, {});
    const honours = vi.spyOn(HonorProxy.prototype, "addProcess");
    press(game, "btnCook");
    // Three birds are picked, and the best one at index 0 is picked and put back by its second
    // tap, so it must survive.
    for (const index of [1, 2, 3, 0, 0]) tapIn(game, items(game, BirdCookItem)[index], 50);
    press(game, "btnOK");
    await game.settle();
    // Three birds in one pot count as a single call with 400, not three.
    expect([birds(), honours.mock.calls.filter(([type]) => type === 400).length]).toEqual([[best], 1]);
    const shown = items(game, RewardItem).map(({ data }) => data!.id);
    // Equal ids would shrink the set, so this shows that like rewards are merged into one item.
    expect(new Set(shown).size).toBe(shown.length);
});
