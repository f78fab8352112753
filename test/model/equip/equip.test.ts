/*
 * Drives the equipment bag of EquipProxy against a model that is started anew before each test.
 * The bag is filled through loadData or by pushing pieces into list, and the same instance is then
 * read back. Messages meant for the player are gathered in said, which is replaced together with
 * the model.
 */
import { beforeEach, expect, test } from "vitest";
import { EquipProxy } from "../../../src/model/equip/EquipProxy";
import type { EquipRecord } from "../../../src/model/equip/EquipVO";
import { GoodUtils } from "../../../src/model/good/GoodUtils";
import { startModel } from "../../worlds/model";

let said: string[];
beforeEach(async () => {
    ({ said } = await startModel());
});

const bag = () => EquipProxy.instance;

test("the bag comes back from its section without pieces whose row is gone", () => {
    const record: EquipRecord = [2001, 4, "4&12|3&150", "4&30", 1];
    // 9999 has no row and 1001 is a good, not equipment; both go, and the rest keep their order.
    bag().loadData = [record, [9999, 1, "", "", 0], [1001, 1, "", "", 0], [2002, 2, "", "", 0]];
    expect(bag().saveData).toEqual([record, [2002, 2, "", "", 0]]);
    const [piece] = bag().list;
    // Refining does not count: 12 × 10 + 150 × 0.5.
    expect([piece.score, piece.iconKuang, piece.baseStr]).toEqual([195, "GOOD_COLOR_KUANG4_png", "攻击+12\n生命+150"]);
    bag().loadData = null;
    expect(bag().saveData).toBeNull();
});

test("the bag is full at its capacity and says so", () => {
    bag().list = Array.from({ length: 149 }, () => GoodUtils.newEquip(2001)!);
    // One more piece would bring 149 to the limit of 150, so checkFull(1) is true, yet without a
    // message.
    expect([bag().isFull, bag().checkFull(1), said.length]).toEqual([false, true, 0]);
    bag().list.push(GoodUtils.newEquip(2001)!);
    // Reading isFull adds the message, so it must stand before the spread of said.
    expect([bag().isFull, ...said]).toEqual([true, "popText:装备背包已满"]);
});

test("a suit is whole when every piece is there at the hero's level", () => {
    bag().loadData = [2001, 2002, 2003, 2004, 2005, 2006].map(id => [id, 1, "", "", 0]);
    expect(bag().isFullSuit(2001, 1)).toBeNull();
    bag().list.push(GoodUtils.newEquip(2007)!);
    expect([bag().isFullSuit(2001, 1)?.id, bag().isFullSuit(2001, 0), bag().isFullSuit(2101, 99)]).toEqual([1, null, null]);
});

test.each([
    { sortType: 0, order: [2001, 2002, 2101] },
    { sortType: 1, order: [2101, 2001, 2002] },
    { sortType: 2, order: [2002, 2101, 2001] },
])("sorted by type $sortType", ({ sortType, order }) => {
    // Each key gives its own order: ids for type 0, attack 1, 2, 3 for type 1, the second field 1,
    // 2, 3 for type 2.
    bag().loadData = [
        [2101, 2, "4&1", "", 0],
        [2002, 1, "4&3", "", 0],
        [2001, 3, "4&2", "", 0],
    ];
    bag().sortType = sortType;
    expect(bag().sortList.map(({ equipInfo }) => equipInfo.id)).toEqual(order);
});
