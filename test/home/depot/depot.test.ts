/*
 * Walks through the depot as a player does: goods are added to the bag, the right tab is opened, a
 * cell is selected and its buttons are pressed, after which the amounts in the proxies are
 * compared. Most tests come in through hold or openDepot, and leave a reward window through
 * passRewards. Random draws are fixed for the whole run, while save, goods and town are made new
 * before each test. Cells and some options have no names to tap, so they are reached by
 * coordinates on the stage.
 */
import type { Container } from "pixi.js";
import { afterAll, beforeAll, beforeEach, expect, type MockInstance, test, vi } from "vitest";
import { gearId } from "../../../content/tables/gear";
import { ConfigGame } from "../../../src/config/ConfigGame";
import type { GoodInforVO } from "../../../src/config/goods/GoodInforVO";
import { Good, GoodUse } from "../../../src/config/ids/Good";
import type { Hero } from "../../../src/config/ids/Hero";
import { Lang } from "../../../src/config/Lang";
import { Random } from "../../../src/engine/Random";
import { DepotItem } from "../../../src/home/depot/DepotItem";
import { DepotText } from "../../../src/home/depot/DepotText";
import { EquipProxy } from "../../../src/model/equip/EquipProxy";
import type { EquipVO } from "../../../src/model/equip/EquipVO";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { GoodUtils } from "../../../src/model/good/GoodUtils";
import { GrailProxy } from "../../../src/model/grail/GrailProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import type { LordVO } from "../../../src/model/lord/LordVO";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { tap } from "../../touch";
import { townForAll } from "../../worlds/forAll";
import { own } from "../../worlds/goods";
import { enterTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";

const CHANCE = 0.5;
let chance: MockInstance;

const lord = (): LordVO => LordProxy.instance.vo;
const rows = (funcType: GoodUse): GoodInforVO[] => GoodProxy.instance.getInfoByType(funcType);
const bag = (): EquipVO[] => EquipProxy.instance.list;
/**
 * The values are hero ids, not the ids of the tokens: tokenOf looks a hero up first and takes the
 * good and the price from his configuration.
 */
const TOKEN = { 关羽: 601, 诸葛亮: 603 };
const tokenOf = (hero: Hero) => HeroProxy.instance.getInfo(hero)!.token;

// Hooks of this kind run in the order of their registration, so the fixed draw is already in force
// for any that townForAll registers below.
beforeAll(() => {
    chance = vi.spyOn(Random, "next").mockReturnValue(CHANCE);
});
const game = townForAll();
afterAll(() => {
    chance.mockRestore();
});

beforeEach(async () => {
    StoreProxy.instance.startNew();
    // Amounts are compared as absolute numbers in the tests, so nothing may be left over from the
    // one before.
    GoodProxy.instance.startNew();
    await enterTown(game);
});

function press(name: string): void {
    game.tap(name);
    game.run(500);
}

/** Taps a part and returns the toast that appears. */
function answer(part: string): string {
    game.tap(part);
    // The text is read directly after the tap, and the run that follows gives the toast time to
    // go. Otherwise the next answer could read the old text. Without a toast the result is an
    // empty string, which fails the comparison instead of throwing.
    const text = textOf(game, "txt") ?? "";
    game.run(2500);
    return text;
}

/**
 * Hidden branches are cut off whole, and a cell is not searched any deeper. The result follows the
 * order of children, which is what the indices given to select refer to. It is collected anew on
 * each call, since cells change after a sale or a sort.
 */
const cells = (node: Container = game.stage): DepotItem[] =>
    !node.visible ? [] : node instanceof DepotItem ? [node] : node.children.flatMap(child => cells(child));

async function openDepot(tab: number): Promise<void> {
    // The button may lie outside the visible part of the town. In that case the town is dragged
    // 300 to the left, pending promise callbacks get their turn, and the movement is run to its
    // end.
    if (!game.hit("btnDepot")) {
        game.drag("scroller", -300, 0);
        await Promise.resolve();
        game.run(1000);
    }
    game.tap("btnDepot");
    await game.until(() => game.shows("DEPOT_UI"), "the depot");
    game.run(500);
    // Tab 0 presses nothing and leaves the depot on the tab with which it opens.
    if (tab) press(`btnTab${tab}`);
}

function select(index = 0): void {
    // The point is given inside the cell and converted to the stage, so it holds wherever the cell
    // stands.
    const { x, y } = cells()[index].toGlobal({ x: 40, y: 40 });
    tap(game.stage, x, y);
    game.run(100);
}

/** Opens the depot with this much of a good, and selects it. */
async function hold(id: Good, amount: number): Promise<void> {
    GoodProxy.instance.addItem(id, amount, false);
    // Labels count from 1 and tabs from 0, so a good with label 4 is looked for under btnTab3.
    await openDepot(GoodProxy.instance.getInfo(id)!.label - 1);
    select(cells().findIndex(cell => cell.data.baseInfo.id === id));
}

function passRewards(): void {
    game.run(1500);
    // A tap at the left edge closes the window, after a wait for its animation. The check below
    // makes a window that stayed open fail here and not at some later tap.
    tap(game.stage, 4, 300);
    game.run(500);
    expect(game.shows("REWARD_GET_UI")).toBe(false);
}

test("goods are sold by the amount that the player chooses, and locked ones are not", async () => {
    const { id, sellValue } = GoodProxy.instance.getInfo(Good.SCRAP)!;
    await hold(id, 27);
    // The first press locks the good, which makes the sale fail; the second press further down
    // unlocks it again.
    expect(answer("btnLock")).toBe(Lang.load(DepotText.LOCKED));
    expect(answer("btnSell")).toBe(Lang.load(DepotText.LOCKED_NO_SALE));
    press("btnLock");
    press("btnSell");
    const steps = ["btnReduce", "btnAdd", "btnTen", "btnTen", "btnTen", "btnReduce", "btnAll"].map(button => {
        press(button);
        return textOf(game, "txtChoose");
    });
    // With 27 held, reducing stops at 1, and adding gives 2. The button for ten goes from 2 to 10
    // rather than 12, then to 20, and is capped at 27. One less is 26, and the last button returns
    // to 27.
    expect(steps).toEqual(["1", "2", "10", "20", "27", "26", "27"]);
    press("btnReduce");
    press("btnOK");
    expect([own(id), own(Good.GOLD)]).toEqual([1, 26 * sellValue]);
    // One piece is left. It is selected again and sold without touching the amount, after which
    // its cell and the sell button must be gone.
    select(cells().findIndex(cell => cell.data.baseInfo.id === id));
    press("btnSell");
    press("btnOK");
    expect([cells().map(cell => cell.data.baseInfo.id), game.find("btnSell")]).toEqual([[1000], null]);
    press("btnTab0");
    expect([cells().length, game.find("groupNone") !== null]).toEqual([0, true]);
    press("btnClose");
    expect(game.shows("HomeUI")).toBe(true);
});

test("a gift waits for its level, then all that are held are opened together", async () => {
    // The first argument of such a gift is the level it needs, the second the id of its reward. A
    // need above 1 is chosen so that a new lord is too low for it.
    const gift = rows(GoodUse.LEVEL_GIFT).find(row => row.getArg(0) > 1)!;
    await hold(gift.id, 5);
    press("btnUse");
    expect([game.shows("CONFIRM_UI"), own(gift.id)]).toEqual([true, 5]);
    press("btnOK");
    lord().level.setv(gift.getArg(0));
    // Equipment goes to its own list and has no amount in the bag, so the check takes the first
    // reward of another kind: five gifts must give five times its amount.
    const [reward] = ConfigGame.instance.getReward(gift.getArg(1))!.filter(({ baseInfo }) => !baseInfo.isEquip);
    press("btnUse");
    expect([own(gift.id), own(reward.id)]).toEqual([0, 5 * reward.amount]);
    passRewards();
});

test("what comes out of boxes is saved before it is seen", async () => {
    const box = rows(GoodUse.BOX)[0];
    await hold(box.id, 3);
    // This stands in until the promise below is built. Its executor runs at once and puts the real
    // resolve function here, so the test decides when saving ends.
    let saved = (_done: boolean): void => {};
    // The method is replaced on the prototype, which reaches the instance already in use.
    const save = vi.spyOn(StoreProxy.prototype, "saveAwait").mockReturnValue(
        new Promise(done => {
            saved = done;
        }),
    );
    press("btnUse");
    // While the save is pending, the boxes are gone and their contents are already owned, but the
    // reward window must not be there yet.
    expect([own(box.id), game.shows("REWARD_GET_UI")]).toEqual([0, false]);
    expect(GoodProxy.instance.list.length + bag().length).toBeGreaterThan(0);
    saved(true);
    await game.until(() => game.shows("REWARD_GET_UI"), "the rewards");
    save.mockRestore();
    passRewards();
});

test("a case gives its grail once, and saves it before telling so", async () => {
    const grailCase = rows(GoodUse.GRAIL)[0];
    await hold(grailCase.id, 2);
    press("btnUse");
    // Read before the save has finished: one case is used up and the grail is owned, but no window
    // has told the player.
    expect([own(grailCase.id), GrailProxy.instance.isExist(grailCase.getArg(0)), game.shows("CONFIRM_UI")]).toEqual([1, true, false]);
    await game.until(() => game.shows("CONFIRM_UI"), "the grail's name");
    game.run(300);
    press("btnOK");
    select();
    // The second case holds a grail that is now owned. It is refused with the grail's name and
    // must not be used up.
    expect(answer("btnUse")).toContain(GrailProxy.instance.getInfo(grailCase.getArg(0))!.name);
    expect(own(grailCase.id)).toBe(1);
});

test("an invitation brings one of four heroes, or the tokens of one who is here already", async () => {
    const invitation = rows(GoodUse.CHOOSE_HERO).find(row => row.argList!.length === 4)!;
    const [first, second] = invitation.argList!.map(id => id.v);
    // The first hero is here beforehand, so the first round of the loop takes the path that pays
    // tokens and the second the one that brings a new hero.
    HeroProxy.instance.addEmploy(first);
    await hold(invitation.id, 2);
    for (const [index, hero] of [first, second].entries()) {
        press("btnUse");
        // Pressed before a hero is chosen, which must not lead to the question whether to go on.
        game.press("btnOK");
        game.release("btnOK");
        expect(game.shows("PROMPT_UI")).toBe(false);
        // The heroes on offer stand 113 apart, so the second is tapped at x = 153 within the
        // group.
        const { x, y } = game.find("groupItem")!.toGlobal({ x: 113 * index + 40, y: 30 });
        tap(game.stage, x, y);
        press("btnOK");
        press("btnOK");
        expect([HeroProxy.instance.isExist(hero), own(invitation.id)]).toEqual([true, 1 - index]);
        if (index === 0) {
            expect(own(tokenOf(hero).id)).toBe(tokenOf(hero).amount);
            passRewards();
            select(cells().findIndex(cell => cell.data.baseInfo.id === invitation.id));
        } else press("btnOK");
    }
});

test("a hero comes for his tokens, which are gone before he speaks", async () => {
    const { id, amount } = tokenOf(TOKEN.关羽);
    // One token short at first. Three more make the price plus 2, so exactly 2 must remain once
    // the hero has come.
    await hold(id, amount - 1);
    expect(answer("btnEmploy")).toBe(Lang.load(DepotText.TOO_FEW_TOKENS));
    press("btnClose");
    await hold(id, 3);
    game.tap("btnEmploy");
    // No time has run since the tap, so hero and payment must both be settled before the scene of
    // his arrival begins.
    expect([HeroProxy.instance.isExist(TOKEN.关羽), own(id)]).toEqual([true, 2]);
    game.run(400);
    tap(game.stage, 480, 200);
    game.run(3000);
    select();
    expect(game.find("btnEmploy")).toBeNull();
    const { quality } = GoodProxy.instance.getInfo(id)!;
    press("btnLock");
    press("btnResolve0");
    press("btnOK");
    // One of the two tokens is resolved, and it yields its quality less 2 in souls.
    expect([own(id), own(Good.HERO_SOUL)]).toEqual([1, quality - 2]);
    passRewards();
});

test("tokens of the ticked rarities are resolved together, but for locked ones", async () => {
    const heroes = HeroProxy.instance.configs.filter(({ rare }) => rare === 2).slice(0, 3);
    const other = HeroProxy.instance.configs.find(({ rare }) => rare === 0)!;
    for (const { token } of [...heroes, other]) GoodProxy.instance.addItem(token.id, 4, false);
    GoodProxy.instance.getVO(heroes[0].token.id)!.lock = 1;
    await openDepot(3);
    select();
    press("btnResolve1");
    // The rows of rarities are 45 apart. The first tick marks one of which no tokens are held, so
    // nothing can be resolved; the second adds the rarity of the three heroes.
    tap(game.stage, 440, 203 + 45);
    game.run(50);
    expect(answer("btnOK")).toBe(Lang.load(DepotText.NO_SUCH_TOKENS));
    tap(game.stage, 440, 203 + 90);
    press("btnOK");
    expect([...heroes, other].map(({ token }) => own(token.id))).toEqual([4, 0, 0, 4]);
    // Two unlocked heroes with 4 tokens each make 8. The locked one and the one of rarity 0 keep
    // theirs, which also explains the two cells left at the end.
    expect(own(Good.HERO_SOUL)).toBe(8 * (heroes[1].token.baseInfo.quality - 2));
    passRewards();
    expect(cells()).toHaveLength(2);
});

/** Body slot, tier (which is the star), main attribute, own quality. */
const PIECES: [slot: number, tier: number, main: number, quality: number][] = [
    [0, 0, 0, 2],
    [1, 2, 1, 3],
    [2, 3, 2, 5],
    [3, 5, 0, 1],
    [4, 7, 1, 4],
];

function fillBag(): void {
    // The pieces enter the bag in the order of the table, so a place in the bag is also a row
    // number until the bag is sorted. The slots differ from row to row, which lets a cell be
    // traced back to its row.
    for (const [slot, tier, main, quality] of PIECES)
        bag().push(GoodUtils.createEquip(EquipProxy.instance.getInfo(gearId(slot, tier, main))!, quality));
}

test("equipment is sorted by level, score or quality, and shows the score that sorts it", async () => {
    fillBag();
    await openDepot(4);
    const order = (): number[] => cells().map(({ data }) => PIECES.findIndex(([slot]) => slot === (data as EquipVO).equipInfo.body));
    expect([order(), cells()[0].txtNum.visible]).toEqual([[0, 1, 2, 3, 4], false]);
    press("btnSort");
    const scores = cells().map(cell => Number(cell.txtNum.text));
    // Cells and bag are expected in the same order, so sorting rearranges the bag itself and not
    // just the view.
    expect(scores).toEqual(bag().map(({ score }) => score));
    expect(scores).toEqual([...scores].sort((a, b) => a - b));
    press("btnSort");
    // The qualities by row are 2, 3, 5, 1 and 4, which rising order turns into rows 3, 0, 1, 4, 2.
    expect(order()).toEqual([3, 0, 1, 4, 2]);
    press("btnSort");
});

test("a piece is resolved alone unless it is locked", async () => {
    fillBag();
    await openDepot(4);
    select(1);
    press("btnLock");
    // The toast about the lock has to be gone, or answer would read it in place of the refusal.
    game.run(2000);
    expect(answer("btnResolve0")).toBe(Lang.load(DepotText.LOCKED_NO_RESOLVE));
    press("btnLock");
    press("btnResolve0");
    // The piece at index 1 has quality 3 and gives 3 scrap, leaving four of five in the bag.
    expect([own(Good.SCRAP), bag().length, textOf(game, "txtEquip")]).toEqual([3, 4, `4/${EquipProxy.instance.maxNum}`]);
    passRewards();
});

// Turns is the number of presses on btnChange that lead to a criterion, option the row picked in
// it, bands the ticked level rows and gone the table rows that must vanish. Band and option must
// both fit: star 2 finds row 1 with bands 0 and 1, but nothing with band 1 alone. For the main
// attribute, option 0 fits rows 0 and 3, both within the bands 0 to 3.
test.each([
    { kind: "star", turns: 0, option: 2, bands: [0, 1], gone: [1] },
    { kind: "star without the piece's level", turns: 0, option: 2, bands: [1], gone: [] },
    { kind: "high star", turns: 1, option: 1, bands: [0, 5], gone: [4] },
    { kind: "own quality", turns: 2, option: 4, bands: [1], gone: [2] },
    { kind: "slot", turns: 3, option: 3, bands: [3], gone: [3] },
    { kind: "main attribute", turns: 4, option: 0, bands: [0, 1, 2, 3], gone: [0, 3] },
])("equipment is resolved together by $kind", async ({ turns, option, bands, gone }) => {
    fillBag();
    const pieces = [...bag()];
    // Two copies are made of the first piece that is due to go, or of row 1 if none is. They fit
    // the same choice, so just the lock and the refining can save them.
    const [locked, refined] = [0, 0].map(() => GoodUtils.createEquip(pieces[gone[0] ?? 1].equipInfo, pieces[gone[0] ?? 1].quality));
    locked.lock = 1;
    refined.refineArr.push(...refined.baseArr);
    bag().push(locked, refined);
    await openDepot(4);
    select();
    press("btnResolve1");
    // Bands and options are rows 36 apart: band 3 is tapped at y = 256, option 4 at y = 293.
    for (const band of bands) tap(game.stage, 300, 148 + 36 * band);
    for (let i = 0; i < turns; i++) press("btnChange");
    tap(game.stage, 560, 149 + 36 * option);
    game.run(50);
    if (!gone.length) {
        expect(answer("btnOK")).toBe(Lang.load(DepotText.NO_SUCH_EQUIP));
        expect(bag()).toHaveLength(7);
        return;
    }
    press("btnOK");
    // Pieces are compared by identity, so the two copies with equal values cannot be mistaken for
    // the originals.
    expect(pieces.flatMap((piece, i) => (bag().includes(piece) ? [] : [i]))).toEqual(gone);
    expect([bag().includes(locked), bag().includes(refined)]).toEqual([true, true]);
    // Scrap equals the quality of what was resolved: rows 0 and 3 give 2 + 1 = 3.
    expect(own(Good.SCRAP)).toBe(gone.reduce((sum, i) => sum + PIECES[i][3], 0));
    passRewards();
});
