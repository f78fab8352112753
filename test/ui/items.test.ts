/*
 * Checks the cells and rows that show goods, chances and stones, by reading their labels and
 * places or by tapping their buttons. The small tables in beforeEach supply the numbers which the
 * expectations are worked out from. Rows and items are put on the popup layer of a new game, and
 * what the player owns is set through GoodProxy.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { ConfigGame } from "../../src/config/ConfigGame";
import { Drop } from "../../src/config/ids/Reward";
import { Layers } from "../../src/core/Layers";
import { Label } from "../../src/engine/Label";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { NeedUtils } from "../../src/model/good/NeedUtils";
import { RewardVO } from "../../src/model/good/RewardVO";
import { DropGroup } from "../../src/ui/items/DropGroup";
import type { DropItem } from "../../src/ui/items/DropItem";
import { GoodAddItem } from "../../src/ui/items/GoodAddItem";
import { RewardGroup } from "../../src/ui/items/RewardGroup";
import type { RewardItem } from "../../src/ui/items/RewardItem";
import { StoneItem } from "../../src/ui/items/StoneItem";
import type { Game } from "../play";
import { textOf, uiGame } from "../worlds/uiGame";

let game: Game;

beforeEach(async () => {
    game = await uiGame({
        good: [
            { id: 1, name: "石", icon_id: 1001, shop_price: 5, func_arg: "10" },
            { id: 2, name: "铁", icon_id: 1011 },
            { id: 3, name: "木", icon_id: 1020 },
        ],
        drop: [{ id: 1, amount: 1, reward: "3&1&1", list: "30&1&1&1;40&2&1&1" }],
    });
});

afterEach(() => game.close());

test("an amount is as large in a small cell as in others, as far as it fits", () => {
    const sizes = [1, 0.68].map(scale => {
        const row = new RewardGroup(2, 0, 0, 100, scale, false, Layers.popLayer);
        row.show([5, 60_000].map(amount => new RewardVO(1, amount)));
        // Text size times the scale of the cell is the size seen on the screen, which makes both
        // rows comparable. In sizes the first index is the scale, the second the amount.
        return row.children.map(cell => (cell as RewardItem).txtNum.size * scale);
    });
    expect(sizes[1][0]).toBeCloseTo(sizes[0][0], 0);
    // 60,000 is wide and may shrink in the small cell, but not below four fifths of its size in
    // the large one.
    expect(sizes[1][1]).toBeGreaterThan(0.8 * sizes[0][1]);
});

test("a centred row packs what it shows and keeps to the middle", () => {
    const row = new RewardGroup(8, 0, 0, 100, 1, true, Layers.popLayer);
    // Global places are compared, so it does not matter whether the row or its cells are moved to
    // keep the centre.
    const places = () => row.children.filter(cell => cell.visible).map(cell => cell.toGlobal({ x: 0, y: 0 }).x);
    row.show([1, 2, 3].map(id => new RewardVO(id, 1)));
    expect(places()).toEqual([340, 440, 540]);
    row.show(Array.from({ length: 10 }, () => new RewardVO(1, 1)));
    // Ten rewards are given to a row of eight, so two are left out. Null then empties it.
    expect(places().length).toBe(8);
    row.show(null);
    expect(places()).toEqual([]);
});

test("a drop row shows each good's chance and leaves the other cells empty", () => {
    const row = new DropGroup(5, 0, 0, 90, 1, false, Layers.popLayer);
    row.show(ConfigGame.instance.getDrop(Drop.DRAW_PLAIN)!);
    const cells = row.children as DropItem[];
    // The weights 30 and 40 add up to 70: 30/70 is 42.8 and 40/70 is 57.1, cut to whole percents.
    // The entry under reward is certain and comes last with 100%.
    expect(cells.map(cell => cell.txtNum.visible && cell.txtNum.text)).toEqual(["42%", "57%", "100%", false, false]);
    expect(cells.every(cell => cell.visible)).toBe(true);
});

test("stones raise a chance up to 100 and as far as they are owned", () => {
    const rate = new Label();
    const stone = new StoneItem(1, rate);
    Layers.popLayer.addChild(stone);
    GoodProxy.instance.addItem(1, 2, false);
    stone.initilize(95);
    // Good 1 adds 10 for each stone. From 95 one stone reaches the limit of 100, so the second tap
    // adds none.
    for (let i = 0; i < 2; i++) game.tap("btnAdd");
    expect([stone.amount, rate.text, textOf(game, "txt")]).toEqual([1, "285:100%,###1,###2", "286:###0,###1,###2"]);
    stone.initilize(35);
    // From 35 the two owned stones give 35 + 2 × 10 = 55. The third tap finds no stone left and
    // opens the purchase.
    for (let i = 0; i < 3; i++) game.tap("btnAdd");
    expect([stone.amount, stone.countRate(), game.shows("QUICK_BUY_UI")]).toEqual([2, 55, true]);
    // The price covers the stones laid in, here both, so paying it leaves 0.
    NeedUtils.pay([stone.price]);
    expect(GoodProxy.instance.getNum(1)).toBe(0);
});

test("a slot takes a good only when there is one, and gives it back", () => {
    const slot = new GoodAddItem(2);
    Layers.popLayer.addChild(slot);
    game.tap("btnAdd");
    expect([slot.hasAdd, textOf(game, "txt")]).toEqual([false, "214:铁,###1,###2"]);
    GoodProxy.instance.addItem(2, 1, false);
    game.tap("btnAdd");
    expect(slot.hasAdd).toBe(true);
    game.tap("btnIcon");
    // Taken out again, the good is still owned: the count is 1 as before.
    expect([slot.hasAdd, GoodProxy.instance.getNum(2)]).toEqual([false, 1]);
});
