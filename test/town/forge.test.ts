/*
 * Forges grails in the real window with chance held fixed, and checks what goes in, what comes out
 * and what a failure costs. The first test takes a recipe of plain goods through refusal,
 * cancelling, failure and certain success; the second forges a grail that consumes another one
 * worn by a hero. Before each test the town is settled, Random.next is fixed and the forge is
 * opened, in this order. choose() must come before forge(), as there is no button to press until a
 * recipe is picked.
 */
import type { Container } from "pixi.js";
import { afterEach, beforeEach, expect, type MockInstance, test, vi } from "vitest";
import { AttData } from "../../src/config/AttData";
import { CommonText } from "../../src/config/CommonText";
import { ConfigGame } from "../../src/config/ConfigGame";
import { Good } from "../../src/config/ids/Good";
import { Lang } from "../../src/config/Lang";
import { Random } from "../../src/engine/Random";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { NeedVO } from "../../src/model/good/NeedVO";
import { GrailProxy } from "../../src/model/grail/GrailProxy";
import { GrailUtils } from "../../src/model/grail/GrailUtils";
import { HeroProxy } from "../../src/model/hero/HeroProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { GrailMakeItem } from "../../src/town/forge/GrailMakeItem";
import { TownText } from "../../src/town/TownText";
import { UiText } from "../../src/ui/UiText";
import { tap } from "../touch";
import { townForAll } from "../worlds/forAll";
import { own } from "../worlds/goods";
import { textOf } from "../worlds/uiGame";
import { answer, press } from "../worlds/window";
import { settleIn, visit } from "./visits";

/** A recipe that only needs goods, and one that also needs a piece of equipment. */
const [PLAIN, FINE] = [1, 16];

const game = townForAll(100);
let luck: MockInstance;
beforeEach(async () => {
    await settleIn(game, 100);
    // At 0.999 an attempt fails unless success is certain. A test that wants luck sets the value
    // to 0.
    luck = vi.spyOn(Random, "next").mockReturnValue(0.999);
    await visit(game, 203);
});
afterEach(() => luck.mockRestore());

const recipe = (id: number) => ConfigGame.instance.dict.grail_make.find(row => row.id === id)!;
const isOwned = (id: number): boolean => GrailProxy.instance.isExist(id);

/** Scrolls to a recipe and touches it. */
async function choose(id: number): Promise<void> {
    // Collects the recipe rows in visible branches of the stage, in the order of the display tree.
    const items = (node: Container = game.stage): GrailMakeItem[] =>
        !node.visible ? [] : node instanceof GrailMakeItem ? [node] : node.children.flatMap(child => items(child));
    const wanted = () => items().find(({ data }) => data.id === id);
    // Rows are looked up afresh in each round, because scrolling changes what they show. The id
    // must be one the list can reach, as the loop ends in no other way.
    while (!wanted()) {
        // The drag finds its target by label, so the row that is third at the moment gets one just
        // before it.
        items()[2].label = "third";
        game.drag("third", 0, -120);
        // Gives waiting promise callbacks a turn before the next frames run.
        await Promise.resolve();
        game.run(1000);
    }
    const { x, y } = wanted()!.toGlobal({ x: 100, y: 30 });
    tap(game.stage, x, y);
    game.run(300);
}

function stock(id: number, times = 1): void {
    // A recipe's list can also hold equipment, which is no NeedVO and is left for the test to
    // provide.
    for (const need of recipe(id).allList) if (need instanceof NeedVO) GoodProxy.instance.addItem(need.id, times * need.amount, false);
}

/** Forges, and confirms the question if there is one. */
async function forge(): Promise<void> {
    press(game, "btnOK");
    // The question has a btnOK of its own, so the same name is pressed a second time.
    if (game.shows("PROMPT_UI")) press(game, "btnOK");
    await game.until(() => game.shows("CONFIRM_UI"), "the result");
    game.run(500);
}

test("luck decides, all that goes in is gone, and stones make it sure", async () => {
    expect(game.find("btnOK")).toBeNull();
    await choose(PLAIN);
    const { rate, allList } = recipe(PLAIN);
    const [pearls] = allList as NeedVO[];
    expect(answer(game, "btnOK")).toBe(Lang.load(UiText.LACK, null, pearls.baseInfo.name));
    // Goods for two attempts: one is lost in the failure, the other goes into the success.
    stock(PLAIN, 2);
    press(game, "btnOK");
    expect(textOf(game, "txtInfor")).toBe(`当前成功率为${rate}%，有几率失败，确定要继续炼造吗？`);
    press(game, "btnCancel");
    // Cancelling the question takes nothing, so both shares are still there.
    expect(own(pearls.id)).toBe(2 * pearls.amount);
    await forge();
    expect([isOwned(PLAIN), own(pearls.id), textOf(game, "txtInfor")]).toEqual([false, pearls.amount, Lang.load(TownText.GRAIL_FAILED)]);
    press(game, "btnOK");

    GoodProxy.instance.addItem(Good.CAST_STONE, 20, false);
    // Each press adds to the chance until the label reads 100%. The unlucky 0.999 from above is
    // still in force, and the forging must succeed all the same.
    while (textOf(game, "txtRate") !== Lang.load(CommonText.CHANCE, null, "100%")) press(game, "btnAdd");
    await forge();
    expect([isOwned(PLAIN), own(pearls.id), own(Good.CAST_STONE) < 20]).toEqual([true, 0, true]);
    press(game, "btnOK");
    // Once the grail is owned, its recipe offers no button any more and shows groupMax instead.
    expect([game.find("btnOK"), game.find("groupMax") !== null]).toEqual([null, true]);
});

test("a grail that another needs is taken even from the hero who wears it", async () => {
    stock(FINE);
    await choose(FINE);
    // The goods are all there, so the refusal can only name the missing grail.
    expect(answer(game, "btnOK")).toBe(Lang.load(TownText.GRAILS_MISSING, null, GrailProxy.instance.getInfo(PLAIN)!.name));
    HeroProxy.instance.addEmploy(601);
    const [hero] = LordProxy.instance.vo.hero.list;
    const worn = GrailUtils.create(PLAIN, false)!;
    // The attribute is set by hand so that wearing the grail raises the attack, and losing it can
    // be seen in the numbers.
    worn.attArr = [new AttData([4, 500])];
    const attack = hero.attack.v;
    HeroProxy.instance.changeGrail(hero, worn);
    expect(hero.attack.v).toBeGreaterThan(attack);
    luck.mockReturnValue(0);
    await forge();
    // The worn grail is gone from the hero and from the stock, and his attack is back to the value
    // from before he put it on.
    expect([hero.grailVO, hero.attack.v, isOwned(PLAIN), isOwned(FINE)]).toEqual([null, attack, false, true]);
});
