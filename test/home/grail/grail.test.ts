/*
 * Follows a grail from the chooser to its level, skill and washing, with taps on one shared game.
 * Before each test the store starts anew, a single hero of level 40 joins the lord, and the random
 * draw is pinned near 1, so that success and failure can be foretold. Grails are placed in the
 * models first; then openHero or openBag enters the town and reaches the pages. The checks compare
 * the bag, the hero's attack and the texts on the screen.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, type MockInstance, test, vi } from "vitest";
import { AttData } from "../../../src/config/AttData";
import { CommonText } from "../../../src/config/CommonText";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Lang } from "../../../src/config/Lang";
import { Random } from "../../../src/engine/Random";
import { GrailChooseItem } from "../../../src/home/grail/GrailChooseItem";
import { GrailItem } from "../../../src/home/grail/GrailItem";
import { GrailText } from "../../../src/home/grail/GrailText";
import { GrailWashItem } from "../../../src/home/grail/GrailWashItem";
import { GrailWashResultUI } from "../../../src/home/grail/GrailWashResultUI";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { GrailProxy } from "../../../src/model/grail/GrailProxy";
import { GrailUtils } from "../../../src/model/grail/GrailUtils";
import type { GrailVO } from "../../../src/model/grail/GrailVO";
import { HeroGameVO } from "../../../src/model/hero/HeroGameVO";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { UiText } from "../../../src/ui/UiText";
import type { Game } from "../../play";
import { give, own } from "../../worlds/goods";
import { enterTown } from "../../worlds/town";
import { tapMask, textOf } from "../../worlds/uiGame";
import { all, answer, openSmith, press, settle, touchOn } from "../equip/smith";

const HERO = 601;
/** Grails for all heroes from level 30, for heroes of power from level 30 and 55, and for heroes of wit from level 30. */
const [ANY, STRONG, LATER, WISE] = [1, 4, 10, 5];
/**
 * Goods that btnAdd lays in to better the chance, one for levels and one for skills.
 */
const [LEVEL_STONE, SKILL_STONE] = [1097, 1098];

let game: Game;
let hero: HeroGameVO;
let luck: MockInstance;
beforeAll(async () => {
    game = await openSmith();
});
beforeEach(() => {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(101);
    const { vo } = LordProxy.instance;
    vo.hero.list.length = GoodProxy.instance.list.length = 0;
    hero = new HeroGameVO(HERO, vo);
    hero.level.setv(40);
    hero.updateAtt();
    vo.hero.addNew(hero);
    // At 0.999 the rise from level 0 below succeeds, the one from level 1 fails, and an added
    // stone makes that one succeed.
    luck = vi.spyOn(Random, "next").mockReturnValue(0.999);
});
afterEach(() => luck.mockRestore());
afterAll(() => {
    vi.restoreAllMocks();
    game.close();
});

/** A grail in the bag that gives this much attack. */
function grail(id: number, attack = 50): GrailVO {
    const made = GrailUtils.create(id, false)!;
    // One known attribute replaces whatever was created, so the tests can reckon with the attack.
    made.attArr = [new AttData([4, attack, 1])];
    GrailProxy.instance.list.push(made);
    return made;
}

function wear(id: number): GrailVO {
    const worn = grail(id);
    // The grail passes through the bag first, and the change moves it from there to the hero.
    HeroProxy.instance.changeGrail(hero, worn, false);
    return worn;
}

async function openHero(): Promise<void> {
    await enterTown(game);
    press("btnBarrack");
    await game.until(() => game.shows("HeroUI"), "the hero window");
    game.run(500);
    press("btnGrail");
    // A hero who wears a grail lands on its details, a bare one in the chooser, so either window
    // ends the wait.
    await game.until(() => game.shows("GRAIL_DETAIL_UI") || game.shows("GRAIL_CHOOSE_UI"), "the grails");
    game.run(500);
}

/**
 * The button has the same name as the one in the hero window, but here it is pressed in the town.
 */
async function openBag(): Promise<void> {
    await enterTown(game);
    press("btnGrail");
    await game.until(() => game.shows("GRAIL_UI"), "the bag");
    game.run(500);
}

const ids = (list: GrailVO[]): number[] => list.map(({ baseInfo }) => baseInfo.id);
const choice = (id: number): GrailChooseItem => all(GrailChooseItem).find(({ data }) => data.baseInfo.id === id)!;

/** Taps a row's button and returns the toast that appears. */
function refusal(id: number): string | undefined {
    // The toast is read before the long run, which lets it go, so that the next refusal reads its
    // own text.
    touchOn(choice(id).btnOn);
    const text = textOf(game, "txt");
    game.run(4000);
    return text;
}

test("the chooser lists what fits first, refuses the rest with its reason, and dresses the hero", async () => {
    // Added out of order, so the list expected below can come from sorting alone.
    for (const id of [LATER, WISE, ANY, STRONG]) grail(id);
    const { attack } = hero;
    const before = attack.v;
    await openHero();
    expect(ids(all(GrailChooseItem).map(({ data }) => data))).toEqual([ANY, STRONG, WISE, LATER]);
    expect([refusal(LATER), refusal(WISE)]).toEqual([
        Lang.load(GrailText.HERO_LEVEL_LOW),
        Lang.load(GrailText.OTHER_ATTRIBUTE, null, Lang.ATT_NAME[2]),
    ]);
    expect(hero.grailVO).toBeNull();
    touchOn(choice(STRONG).btnOn);
    // The bag's own list has taken the sorted order as well: WISE went in before ANY but now
    // stands after it.
    expect([hero.grailVO?.baseInfo.id, ids(GrailProxy.instance.list)]).toEqual([STRONG, [ANY, WISE, LATER]]);
    expect(attack.v).toBeGreaterThan(before);
    expect([game.shows("GRAIL_CHOOSE_UI"), game.shows("HeroUI")]).toEqual([false, true]);
});

test("a worn grail is changed on the page that is open, and taken off", async () => {
    const [old, next] = [wear(ANY), grail(STRONG)];
    await openHero();
    // The change starts from the skill page, and that page must still be open afterwards, now
    // showing the new grail.
    press("btnTab2");
    press("btnChange");
    touchOn(choice(STRONG).btnOn);
    expect([hero.grailVO, old.owner, GrailProxy.instance.list]).toEqual([next, null, [old]]);
    expect([textOf(game, "txtOwner"), game.shows("GRAIL_SKILL_UI")]).toEqual([hero.roleInfo.name, true]);
    // The name carries one level more than the model holds: a skill of level 1 reads Lv2.
    expect(textOf(game, "txtName")).toBe(`Lv${next.skillVO.level.v + 1}${next.skillVO.baseInfo.name}`);
    press("btnOff");
    // The grail taken off goes to the end of the bag, behind the one that was there.
    expect([hero.grailVO, GrailProxy.instance.list]).toEqual([null, [old, next]]);
    expect([game.shows("GRAIL_DETAIL_UI"), game.shows("HeroUI")]).toEqual([false, true]);
});

test("a grail of the bag's grid rises in level, and its wearer with it; a failure costs all the same", async () => {
    grail(STRONG);
    const worn = wear(ANY);
    const attack = hero.attack.v;
    await openBag();
    expect(all(GrailItem).map(({ txtOwner }) => txtOwner.visible && txtOwner.text)).toEqual([false, hero.roleInfo.name]);
    touchOn(all(GrailItem)[1]);
    // Opened from the bag, the details offer neither taking off nor changing, even for a worn
    // grail.
    expect([game.find("btnOff"), game.find("btnChange")]).toEqual([null, null]);
    const row = ConfigGame.instance.dict.grail_level.find(({ id }) => id === ANY)!;
    const [crystal, gold] = row.getNeeds(0);
    expect(answer("btnOK")).toBe(Lang.load(UiText.LACK, null, crystal.baseInfo.name));
    expect(worn.level.v).toBe(0);

    // Crystals for the first rise and for two tries at the second: one that fails and one that
    // succeeds.
    give(crystal.id, crystal.amount + 2 * row.getNeeds(1)[0].amount);
    give(gold.id, 100_000);
    press("btnOK");
    await settle();
    expect([worn.level.v, hero.attack.v > attack]).toEqual([1, true]);
    expect(textOf(game, "txtLevel")).toBe(Lang.load(GrailText.LEVEL, null, `1/${row.maxLevel}`));

    // Spied on after the first rise, so the single call counted belongs to the failed try.
    const save = vi.spyOn(StoreProxy.instance, "saveAwait");
    press("btnOK");
    await settle();
    // The level stays at 1, yet one of the two remaining portions of crystals is gone.
    expect([worn.level.v, own(crystal.id)]).toEqual([1, row.getNeeds(1)[0].amount]);
    expect(save).toHaveBeenCalledOnce();
    game.run(4000);

    give(LEVEL_STONE, 1);
    press("btnAdd");
    press("btnOK");
    await settle();
    expect([worn.level.v, own(LEVEL_STONE), own(crystal.id)]).toEqual([2, 0, 0]);
    press("btnClose");
    expect(all(GrailItem)[1].txtName.text).toBe(`${worn.baseInfo.name}+2`);
});

test("a grail's skill rises up to its top", async () => {
    const { skillVO, skillMaxLv } = wear(ANY);
    // One below the top, so a single success reaches it.
    skillVO.level.setv(skillMaxLv - 1);
    await openHero();
    press("btnTab2");
    // The cost is found under the level to be reached, not the present one.
    const { needVO } = ConfigGame.instance.dict.skill_grail.find(({ id }) => id === skillMaxLv)!;
    give(needVO.id, needVO.amount);
    give(SKILL_STONE, 20);
    // Stones are added until the chance is certain, as the pinned draw would fail just below that.
    // Twenty must be enough for the loop to end.
    while (textOf(game, "txtRate") !== Lang.load(CommonText.CHANCE, null, "100%")) press("btnAdd");
    press("btnOK");
    await settle();
    expect([skillVO.level.v, own(needVO.id), own(SKILL_STONE) < 20]).toEqual([skillMaxLv, 0, true]);
    expect([game.find("btnOK"), game.find("groupMax") !== null]).toEqual([null, true]);
});

test("washing offers new attributes beside the old, and only the player's word changes them", async () => {
    const worn = wear(ANY);
    const old = worn.attArr;
    const attack = hero.attack.v;
    await openHero();
    press("btnTab1");
    const { needList } = ConfigGame.instance.dict.grail_wash.find(({ id }) => id === ANY)!;
    expect(answer("btnOK")).toBe(Lang.load(UiText.LACK, null, needList[0].baseInfo.name));
    // Enough for two washings: one whose result is turned down and one that is accepted.
    for (const need of needList) give(need.id, 2 * need.amount);

    press("btnOK");
    await settle();
    // The search starts at the result window, which leaves out the bars of the page behind. One
    // old attribute and five new ones make six.
    const bars = all(GrailWashItem, all(GrailWashResultUI)[0]).map(
        ({ imgBar }) => /(GREEN|RED|WHITE)_png/.exec(String(imgBar.source))?.[1],
    );
    expect([...bars].sort()).toEqual(["GREEN", "GREEN", "GREEN", "GREEN", "RED", "WHITE"]);
    // A tap beside the window must not settle the matter: btnKeep has to be there still.
    tapMask(game);
    press("btnKeep");
    // Keeping the old attributes does not give the goods back: one portion of two is spent.
    expect([worn.attArr, own(needList[0].id)]).toEqual([old, needList[0].amount]);

    press("btnOK");
    await settle();
    press("btnChange");
    await settle();
    expect(worn.attArr).toHaveLength(5);
    // Attack falls because the accepted attributes replace the old 50 instead of adding to it.
    expect([hero.attack.v < attack, game.shows("GRAIL_WASH_RESULT_UI")]).toEqual([true, false]);
    expect(all(GrailWashItem)).toHaveLength(5);
});
