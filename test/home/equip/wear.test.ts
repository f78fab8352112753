/*
 * Drives the equipment page through taps, and the rule that picks the best piece through direct
 * calls. One game serves the whole run, while openSlots gives each test an emptied store, one hero
 * of level 30 with bare slots and a newly opened page. The tests put pieces straight into the
 * slots or the bag, act, and then compare the models with what the views show. Changes made behind
 * the page's back need page.refresh() or updateAtt() before their effect can be read.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Lang } from "../../../src/config/Lang";
import { EquipChooseItem } from "../../../src/home/equip/EquipChooseItem";
import { EquipText } from "../../../src/home/equip/EquipText";
import { HeroBodyItem } from "../../../src/home/equip/HeroBodyItem";
import { HeroBodyPanel } from "../../../src/home/equip/HeroBodyPanel";
import type { HeroBodyUI } from "../../../src/home/equip/HeroBodyUI";
import { EquipProxy } from "../../../src/model/equip/EquipProxy";
import type { EquipVO } from "../../../src/model/equip/EquipVO";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import type { Game } from "../../play";
import { textOf } from "../../worlds/uiGame";
import { all, answer, bag, openSlots, openSmith, piece, press, touchOn } from "./smith";

let game: Game;
let page: HeroBodyUI;
beforeAll(async () => {
    game = await openSmith();
});
beforeEach(async () => {
    page = await openSlots();
});
afterAll(() => {
    vi.restoreAllMocks();
    game.close();
});

/**
 * Read anew at each call; the index is the place of the slot, and a bare slot gives null.
 */
const worn = (): (EquipVO | null)[] => page.vo.body.list.map(slot => slot.equip);
const SLOTS = [0, 1, 2, 3, 4, 5, 6];

test("one touch dresses the hero, and he and the window behind know it", () => {
    // The spread keeps all eight pieces at hand even when the bag's own list shrinks. The eighth
    // is a weapon of another main, so it has to stay behind.
    const pieces = [...bag(...SLOTS.map(slot => ({ slot, attack: 10 })), { slot: 0, main: 1 })];
    const attack = page.vo.attack.v;
    page.refresh();
    expect(game.find("imgDot")).not.toBeNull();
    press("btnPut");
    expect(worn()).toEqual(pieces.slice(0, 7));
    expect(EquipProxy.instance.list).toEqual([pieces[7]]);
    // Seven pieces of attack 10 must add at least 70; anything they give besides may raise it
    // further.
    expect(page.vo.attack.v).toBeGreaterThanOrEqual(attack + 70);
    expect(page.imgDot.visible).toBe(false);
    press("btnClose");
    expect(textOf(game, "txtBR")).toBe(String(page.vo.br.v));
});

const THREE = [{ attack: 5 }, { attack: 9 }, { attack: 9 }];
/** All of a suit but the weapon. */
const rest = (tier: number) => SLOTS.slice(1).map(slot => ({ slot, tier }));

// In each row, wears is an index into bag, or null for no choice; worn is the weapon already in
// place, and suit the tier laid into the other six slots. THREE has attacks 5, 9 and 9, so index 1
// wins and the later equal does not replace it.
test.each([
    { case: "the best, the first of equals", bag: THREE, wears: 1 },
    { case: "nothing for others or of higher levels", bag: [{ main: 1 }, { slot: 1 }, { tier: 5 }], wears: null },
    { case: "no better piece of a lower level", worn: { tier: 1 }, bag: [{ tier: 0, attack: 50 }], wears: null },
    { case: "a better copy of the same kind", worn: { attack: 5 }, bag: [{ attack: 5 }, { attack: 6 }], wears: 1 },
    {
        case: "a better piece of a higher level in place of a whole suit",
        worn: { tier: 0 },
        suit: 0,
        bag: [{ tier: 2, attack: 50 }],
        wears: 0,
    },
    { case: "one that lies in a whole suit", worn: { tier: 1, attack: 9 }, bag: [{ tier: 2, attack: 50 }, ...rest(2)], wears: 0 },
])("the weapon chosen is $case", ({ worn: old, suit, bag: pieces, wears }) => {
    const [slot, ...others] = page.vo.body.list;
    slot.equip = old ? piece(old) : null;
    // Compared with undefined because suit 0 is a real tier that a plain truth test would skip.
    if (suit !== undefined) for (const [i, other] of others.entries()) other.equip = piece(rest(suit)[i]);
    const list = bag(...pieces);
    // Called on the prototype, without a panel, so the method cannot lean on an instance's own
    // fields.
    const chosen = HeroBodyPanel.prototype.getBestEquip(slot, list);
    expect(chosen && list.indexOf(chosen)).toBe(wears);
    expect(HeroProxy.instance.hasBetterEquip(slot, list)).toBe(wears !== null);
});

test("all pieces come off at once, unless the bag would be full", () => {
    const { list } = page.vo.body;
    for (const slot of list.slice(0, 2)) slot.equip = piece({ slot: slot.baseInfo.id });
    page.vo.updateAtt();
    const attack = page.vo.attack.v;
    // Two pieces coming off would fill the bag to exactly maxNum, which is already refused. After
    // the pop, maxNum - 3 + 2 stays one below and passes.
    bag(...Array.from({ length: EquipProxy.instance.maxNum - 2 }, () => ({ main: 1 })));
    expect(answer("btnOff")).toBe(Lang.load(CommonText.EQUIP_BAG_FULL));
    expect(worn().filter(Boolean)).toHaveLength(2);
    EquipProxy.instance.list.pop();
    press("btnOff");
    expect(worn().filter(Boolean)).toHaveLength(0);
    expect(page.vo.attack.v).toBeLessThan(attack);
});

test("the chooser lists what fits the slot, swaps pieces, and follows the selected slot", () => {
    const [weak, strong, high] = [...bag({ attack: 3 }, { attack: 8 }, { tier: 5, attack: 5 }, { slot: 1 }, { main: 1 })];
    press("btnEquip");
    const rows = (): EquipVO[] => all(EquipChooseItem).map(row => row.data);
    const row = (equip: EquipVO) => all(EquipChooseItem).find(({ data }) => data === equip)!;
    // Attacks 8, 5 and 3 set the order. The piece of too high a level is listed too, but without
    // its button.
    expect(rows()).toEqual([strong, high, weak]);
    expect([row(high).btnPut.visible, row(high).txtNeed.text]).toEqual([false, Lang.load(EquipText.WEAR_LEVEL, null, 71)]);
    touchOn(row(weak).btnPut);
    touchOn(row(strong).btnPut);
    expect(worn()[0]).toBe(strong);
    // Putting on the strong piece sent the weak one back to the bag, so it is listed again.
    expect(rows()).toEqual([high, weak]);
    press("btnOff");
    expect(worn()[0]).toBeNull();
    touchOn(all(HeroBodyItem)[1]);
    expect(rows()).toHaveLength(1);
    touchOn(all(HeroBodyItem)[2]);
    expect([rows(), game.find("groupNone") !== null]).toEqual([[], true]);
    press("btnClose");
    press("btnClose");
    expect([game.shows("HeroBodyUI"), game.shows("HeroUI")]).toEqual([false, true]);
});

test("the page tells what slot, piece and suit give, and that there is more below", () => {
    const { list } = page.vo.body;
    game.run(50);
    expect([page.btnRefine.parent!.visible, page.imgTip.visible]).toEqual([false, false]);
    for (const slot of list.slice(0, 5)) slot.equip = piece({ slot: slot.baseInfo.id, attack: 100 });
    // Forging at the end of its table takes the forge button away.
    list[0].forge.setv(ConfigGame.instance.bodyForge.length);
    page.refresh();
    game.run(50);
    expect(page.txtAtt.text).toMatch(/100（\+\d+）$/);
    expect([page.btnForge.visible, page.imgTip.visible]).toEqual([false, true]);
    expect(page.txtSuit.textFlow.match(/good|quiet/g)).toEqual(["good", "quiet", "quiet"]);
    game.drag("txtGemAtt", 0, -300);
    game.run(1500);
    expect(page.imgTip.visible).toBe(false);
});
