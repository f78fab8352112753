/*
 * Plays through the hero window and the pages behind it: experience, gifts, soldiers, skill,
 * stars, offices, inner force, costumes, bonds and dismissal. All tests share one game, but each
 * starts from a new store with a lord of level 50 and six heroes, the town entered and the window
 * open. A test usually sets goods and levels in the models, taps as a player does, and reads both
 * models and texts. Since hero() asks the open panel, it follows the selection, and a test that
 * moves on must keep its own reference.
 */
import type { Container } from "pixi.js";
import { beforeEach, expect, test, vi } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Good, GoodUse } from "../../../src/config/ids/Good";
import type { Hero } from "../../../src/config/ids/Hero";
import { Lang } from "../../../src/config/Lang";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { Resources } from "../../../src/engine/Resources";
import { HomeText } from "../../../src/home/HomeText";
import { ExpAddItem } from "../../../src/home/hero/ExpAddItem";
import { HeroArmyItem } from "../../../src/home/hero/HeroArmyItem";
import { HeroKarmaItem } from "../../../src/home/hero/HeroKarmaItem";
import { HeroMenuItem } from "../../../src/home/hero/HeroMenuItem";
import { HeroPanel } from "../../../src/home/hero/HeroPanel";
import { HeroText } from "../../../src/home/hero/HeroText";
import { HeroViscusItem } from "../../../src/home/hero/HeroViscusItem";
import { SkinLook } from "../../../src/home/hero/SkinLook";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroGameVO } from "../../../src/model/hero/HeroGameVO";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { VassalProxy } from "../../../src/model/hero/VassalProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import type { LordVO } from "../../../src/model/lord/LordVO";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { tap } from "../../touch";
import { townForAll } from "../../worlds/forAll";
import { own } from "../../worlds/goods";
import { enterTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";

const game = townForAll(200);

/** Zhuge Liang, the only hero of wit, Guan Yu, Lü Bu, Zhao Yun, Ma Chao and Xiao Qiao. */
const TEAM = [603, 601, 605, 607, 608, 412];

const lord = (): LordVO => LordProxy.instance.vo;
const hero = (): HeroGameVO => HeroPanel.UI.vo;
const join = (id: Hero): void => lord().hero.addNew(new HeroGameVO(id, lord()));

/** Sets the amounts of these goods. */
function have(goods: readonly { id: number; amount: number }[]): void {
    // The stock is used up before the amount is added, so the result is exactly that amount. If a
    // good comes twice in the list, its last amount counts.
    for (const { id, amount } of goods) {
        GoodProxy.instance.useItem(id, own(id), false);
        GoodProxy.instance.addItem(id, amount, false);
    }
}

function press(name: string): void {
    game.tap(name);
    game.run(600);
}

/** Taps a part that may be disabled. */
function poke(name: string): void {
    game.press(name);
    game.release(name);
    game.run(600);
}

/** Taps a part and returns the toast that appears. */
function answer(part: string): string {
    game.tap(part);
    // No toast gives an empty string, which lets a test state that a tap stays silent.
    const text = textOf(game, "txt") ?? "";
    game.run(2000);
    return text;
}

/** The visible items of a class, sorted by position. */
function seen<T extends Container>(type: new (...args: never[]) => T, node: Container = game.stage): T[] {
    // Views come in the order of the display tree. A hidden node hides its whole branch, and the
    // search does not go on inside a match.
    if (!node.visible) return [];
    return node instanceof type ? [node] : node.children.flatMap(child => seen(type, child));
}

function touchItem(item: Container): void {
    const { x, y } = item.toGlobal({ x: 20, y: 20 });
    tap(game.stage, x, y);
    game.run(600);
}

async function openHeroes(): Promise<void> {
    game.tap("btnBarrack");
    await game.until(() => game.shows("HeroUI"), "the heroes");
    game.run(600);
}

beforeEach(async () => {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(201);
    lord().level.setv(50);
    TEAM.forEach(join);
    await enterTown(game);
    await openHeroes();
});

test("who comes for one hero finds him chosen, also beyond the ten finest", async () => {
    // Fourteen more make twenty heroes, so the last by sortList stands well beyond the first ten.
    // Leaving out the team keeps anyone from joining twice.
    for (const { id } of HeroProxy.instance.configs.filter(row => !TEAM.includes(row.id)).slice(0, 14)) join(id);
    const last = lord().hero.sortList.at(-1)!;
    // The request travels with the entry into the town and opens the window on that hero without a
    // tap.
    await enterTown(game, { type: "SHOW_MODULE", data: ["btnBarrack", last] });
    await game.until(() => game.shows("HeroUI"), "the heroes");
    game.run(600);
    expect(hero()).toBe(last);
    expect(seen(HeroMenuItem).map(item => item.data)).toContain(last);
});

test("the ten finest heroes stand first, by rating; the way out leads back to the town", async () => {
    for (const { id } of HeroProxy.instance.configs.filter(row => !TEAM.includes(row.id)).slice(0, 8)) join(id);
    // A level set by hand does not count in the ratings until updateAtt, which must run before the
    // window is opened again.
    lord().hero.getVO(412)!.level.setv(50);
    lord().hero.updateAtt();
    press("btnClose");
    expect([game.shows("HeroUI"), game.shows("HomeUI")]).toEqual([false, true]);
    await openHeroes();
    expect(game.shows("HomeUI")).toBe(false);

    // Two orders are at work: sortIndex decides who is among the ten, the rating decides how they
    // stand. The list is copied because sort works in place, and the comparison ends with the
    // heroes in sight.
    const finest = [...lord().hero.list].sort((a, b) => b.sortIndex - a.sortIndex).slice(0, 10);
    const shown = seen(HeroMenuItem).map(item => item.data);
    expect(shown).toEqual(finest.sort((a, b) => b.br.v - a.br.v).slice(0, shown.length));
    expect(hero()).toBe(shown[0]);
    touchItem(seen(HeroMenuItem)[2]);
    expect(hero()).toBe(shown[2]);
    expect(textOf(game, "txtBR")).toBe(String(shown[2].br.v));
});

test("experience: one, to the next level, all; nothing is wasted beyond the lord's level", () => {
    press("btnAdd");
    expect(answer("btnAll")).toBe(Lang.load(CommonText.CHOOSE_ITEM));
    // Takes the first and the fourth of the goods that give experience; the fourth is also the row
    // touched later.
    const [small, , , large] = GoodProxy.instance.getInfoByType(GoodUse.HERO_EXP);
    have([
        { id: small.id, amount: 9 },
        { id: large.id, amount: 99 },
    ]);
    // The goods were set behind the window, so it is closed and opened again to show them.
    press("btnClose");
    press("btnAdd");

    const last = seen(ExpAddItem)[3];
    press("btnUse");
    expect(own(small.id)).toBe(8);
    const level = hero().level.v;
    press("btnOne");
    expect(hero().level.v).toBeGreaterThan(level);
    // With his stars at the top, the lord's level is the limit he meets: he stops at 50 and some
    // of the 99 large goods remain.
    hero().star.setv(hero().heroInfo.maxStar);
    touchItem(last);
    expect(answer("btnAll")).toBe(Lang.load(HeroText.LORD_LEVEL_REACHED));
    expect(hero().level.v).toBe(50);
    expect(own(large.id)).toBeGreaterThan(0);
    expect(answer("btnUse")).toBe(Lang.load(HeroText.LORD_LEVEL_REACHED));
    press("btnClose");
    expect(textOf(game, "txtName")).toBe(`Lv50 ${hero().roleInfo.name}`);
});

test("a held gift button gives until the hero is loyal", () => {
    press("btnAdd");
    have([{ id: hero().heroInfo.giveID, amount: 5 }]);
    // Each gift adds one here: from 98 two gifts reach 100, and three of five remain although the
    // button is held on.
    hero().curLoyal.setv(98);
    game.press("btnGive");
    game.run(2000);
    game.release("btnGive");
    expect([hero().curLoyal.v, own(hero().heroInfo.giveID)]).toEqual([100, 3]);
    press("btnClose");
    expect(textOf(game, "txtLoyal")).toBe("100");
});

test("soldiers learn for points and goods, and forget for one good", () => {
    const { armyVO, curDot } = hero();
    const [skill, second] = armyVO.trainArr;
    curDot.setv(0);
    press("btnArmy");
    expect(answer("btnTrain")).toBe(Lang.load(HeroText.TOO_FEW_TRAIN_POINTS));
    expect(answer("btnReset")).toBe(Lang.load(HomeText.NOTHING_TO_RESET));

    // Where both skills need the same good, the amount for the second counts, as that is the one
    // trained.
    have([...skill.needList, ...second.needList]);
    hero().level.setv(20);
    curDot.setv(20);
    touchItem(seen(HeroArmyItem)[1]);
    const cost = second.needList;
    // Taken before the training; the reset must bring back exactly this state and all 20 points.
    const before = armyVO.saveData;
    press("btnTrain");
    // The first level costs the first entry of dotArr in points, and the whole amount of each
    // good.
    expect([second.level.v, curDot.v, cost.map(({ id }) => own(id))]).toEqual([1, 20 - second.baseInfo.dotArr[0].v, cost.map(() => 0)]);

    have([{ id: 1096, amount: 1 }]);
    press("btnReset");
    press("btnOK");
    expect([armyVO.saveData, curDot.v, own(Good.FAREWELL_MEAL)]).toEqual([before, 20, 0]);
});

test("a skill rises with the hero's level and the goods, and its dot says when", () => {
    const next = ConfigGame.instance.getInfo(2, "skill_hero")!;
    const dot = (): boolean => game.find("imgDotSkill") !== null;
    have([next.needVO]);
    // Goods changed directly do not move the dot by themselves: the event asks for it, and the
    // short run lets it happen.
    EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    game.run(50);
    expect(dot()).toBe(false);
    press("btnSkill");
    // The goods are there but the level is not, so the button may be disabled and the skill must
    // stay at 1.
    poke("btnUpgrade");
    expect(hero().skillVO.level.v).toBe(1);
    press("btnClose");
    hero().level.setv(next.needLevel);
    EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    game.run(50);
    expect(dot()).toBe(true);
    press("btnSkill");
    press("btnUpgrade");
    press("btnClose");
    expect([hero().skillVO.level.v, own(next.needVO.id), dot()]).toEqual([2, 0, false]);
    expect(textOf(game, "txtSkillCur")).toMatch(/^2\//);
});

test("a star is refused without its goods, then raises the hero", () => {
    const cost = hero().heroInfo.starNeeds[0];
    press("btnStar");
    expect(answer("btnOK")).toContain(cost[0].baseInfo.name);
    have(cost);
    // Copied as a number, because the hero's rating object will hold the new value after the rise.
    const { v: rating } = hero().br;
    press("btnOK");
    expect([hero().star.v, cost.some(({ id }) => own(id) > 0)]).toEqual([1, false]);
    expect(hero().br.v).toBeGreaterThan(rating);
});

test("an office asks for a rating first; who is appointed says thanks", () => {
    const office = hero().getOfficeInfo(1)!;
    have(office.needArr);
    press("btnOffice");
    // The goods are already there, so the rating alone decides: one point short is refused, the
    // exact figure is enough.
    hero().br.setv(office.needBR - 1);
    expect(answer("btnOK")).toBe(Lang.load(HeroText.TOO_WEAK));
    hero().br.setv(office.needBR);
    press("btnOK");
    expect([hero().office.v, office.needArr.some(({ id }) => own(id) > 0)]).toEqual([1, false]);
    expect(game.shows("DIALOG_UI")).toBe(true);
    tap(game.stage, 4, 4);
    game.run(300);
});

test("the inner force is trained stage by stage", () => {
    hero().level.setv(50);
    const { list, level } = hero().viscus;
    // Ten times the cost of the first stage, so that goods do not stop the second.
    have(list[0].baseInfo.needArr.map(({ id, amount }) => ({ id, amount: 10 * amount })));
    press("btnViscus");
    // The third stage is tried while the first is still untrained, and must be refused despite the
    // goods.
    touchItem(seen(HeroViscusItem)[2]);
    expect(answer("btnOK")).toBe(Lang.load(HeroText.STAGES_IN_ORDER));
    touchItem(seen(HeroViscusItem)[0]);
    press("btnOK");
    expect(level.v).toBe(1);
    // Pressed again without choosing a stage: the training goes on to the second by itself.
    press("btnOK");
    expect([level.v, textOf(game, "txtAdd")?.split("\n").length]).toEqual([2, 2]);
});

test("a costume is made, worn and taken off", () => {
    const { fashion } = lord();
    // Not every hero has a costume, so the first one in sight who does is chosen.
    const dressed = seen(HeroMenuItem).find(item => fashion.isExist(item.data.roleInfo.id))!;
    touchItem(dressed);
    const [costume] = fashion.getList(hero().roleInfo.id);
    have(costume.baseInfo.needArr);
    press("btnSkin");
    press("btnUnlock");
    press("btnOK");
    // Making the costume changes its status but does not dress the hero; that takes btnOn. Taking
    // it off later leaves it made.
    expect([costume.status.v, game.find("btnUnlock")]).toEqual([1, null]);
    press("btnOn");
    expect(hero().skinID).toBe(costume.baseInfo.skinID);
    press("btnOff");
    expect([costume.status.v, hero().skinID]).toEqual([1, hero().roleInfo.skinID]);
});

test("a bond needs all its heroes and strengthens each of them", () => {
    const bond = lord().karma.list.find(({ baseInfo }) => baseInfo.hasHero(hero().roleInfo.id))!;
    const { heroList, needArr } = bond.baseInfo;
    have(needArr);
    const open = (): void => {
        press("btnInfo");
        touchItem(seen(HeroKarmaItem).find(item => item.data === bond)!);
    };
    open();
    // The goods are in stock, so it is the absent heroes that keep the prompt from opening.
    poke("btnOK");
    expect(game.shows("PROMPT_UI")).toBe(false);
    tap(game.stage, 4, 300);
    press("btnClose");

    // Heroes who already serve are passed over, so nobody joins twice.
    for (const { id } of heroList) if (!lord().hero.getVO(id)) join(id);
    const members = heroList.map(({ id }) => lord().hero.getVO(id)!);
    const ratings = members.map(({ br }) => br.v);
    open();
    // The first tap asks for the bond, the second confirms it in the prompt.
    press("btnOK");
    press("btnOK");
    expect(bond.isActive).toBe(true);
    expect(members.every(({ br }, i) => br.v > ratings[i])).toBe(true);
});

test("the sixth hero may leave for the town, the fifth may not; his tab goes dark", () => {
    poke("btnTab3");
    // Kept by reference, since hero() will name somebody else once he has left.
    const leaver = hero();
    leaver.star.setv(2);
    // He is also put in the team, to see that leaving strikes him from it.
    HellProxy.instance.teamList = [leaver.roleInfo.id];
    press("btnHero");
    press("btnRemove");
    press("btnOK");
    // Six heroes become five, and the one who left keeps his two stars among the vassals.
    expect([lord().hero.list.length, VassalProxy.instance.getVO(leaver.roleInfo.id)?.star.v]).toEqual([5, 2]);
    expect(HellProxy.instance.teamList).toEqual([]);
    press("btnOK");
    const left = hero();
    poke("btnTab3");
    // A tap on the tab he left empty must not change the selection.
    expect([left === leaver, hero() === left]).toEqual([false, true]);
    press("btnInfo");
    expect(answer("btnRemove")).toBe(Lang.load(HeroText.TOO_FEW_LEFT));
});

test("closed pages say which floor opens them; only the soldiers keep silent", async () => {
    HellProxy.instance.cur.setv(1);
    // The town and the window are opened again after the floor is set back, so that they are built
    // with these pages closed.
    await enterTown(game);
    await openHeroes();
    for (const part of ["btnAdd", "btnViscus", "btnOffice"]) expect(answer(part)).toContain("层");
    expect(answer("btnArmy")).toBe("");
    expect([game.find("txtViscus"), game.find("imgDotArmy")]).toEqual([null, null]);
});

test("a lord without heroes sees an empty list and finds the way out", async () => {
    // Emptied while the window is open, so it must be closed and opened again to meet a lord
    // without heroes.
    lord().hero.list = [];
    press("btnClose");
    await openHeroes();
    expect([seen(HeroMenuItem), game.find("btnSkill")]).toEqual([[], null]);
    press("btnClose");
    expect(game.shows("HomeUI")).toBe(true);
});

test("a costume is worn when it has come, unless something else was asked for meanwhile", async () => {
    const { skinID } = lord().fashion.list[0].baseInfo;
    const figures = [0, 1].map(() => ({ showSkin: vi.fn(), showWaiting: vi.fn() }));
    // Claims that nothing is loaded while the costumes are asked for, so both looks have to wait.
    const loaded = vi.spyOn(Resources, "isGroupLoaded").mockReturnValue(false);
    const [patient, hasty] = figures.map(figure => new SkinLook(figure));
    patient.show(skinID);
    hasty.show(skinID);
    // The second wish comes while the first is still on its way. When that costume arrives, it
    // must not replace 101.
    hasty.show(101);
    loaded.mockRestore();
    await game.until(() => figures[0].showSkin.mock.calls.length > 0, "the costume");
    // The last call counts, because it is what the figure ends up wearing.
    expect(figures.map(({ showSkin }) => showSkin.mock.lastCall)).toEqual([[skinID], [101]]);
});
