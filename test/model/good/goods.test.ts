/*
 * Follows goods from the configuration to the player: the bag of GoodProxy, the costs tested
 * against it, the rewards and drops that fill it, and the rolls that make a piece of equipment.
 * Equipment lands in EquipProxy and energy with the lord, so several tests check that the goods
 * list stays untouched. Each test gets a new model and a new said, and chance is fixed by mocking
 * Random.next where the result depends on it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Good } from "../../../src/config/ids/Good";
import { Drop } from "../../../src/config/ids/Reward";
import { EventManager } from "../../../src/core/EventManager";
import { SaveMark } from "../../../src/core/scene/SaveMark";
import { Random } from "../../../src/engine/Random";
import { EquipProxy } from "../../../src/model/equip/EquipProxy";
import { DropUtils } from "../../../src/model/good/DropUtils";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { GoodUtils } from "../../../src/model/good/GoodUtils";
import { NeedUtils } from "../../../src/model/good/NeedUtils";
import { NeedVO } from "../../../src/model/good/NeedVO";
import { RewardUtils } from "../../../src/model/good/RewardUtils";
import { RewardVO } from "../../../src/model/good/RewardVO";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { startModel } from "../../worlds/model";

let said: string[];
beforeEach(async () => {
    // The parentheses turn the braces into an assignment to the outer said; without them they
    // would open a block.
    ({ said } = await startModel());
});
// Random and EventManager are shared by the whole module, so a spy left on them would reach into
// the next test.
afterEach(() => vi.restoreAllMocks());

const bag = () => GoodProxy.instance;

test("the bag comes back from its section without equipment and goods whose row is gone", () => {
    // 2001 is equipment and 9999 has no row; both are dropped, the others come back letter for
    // letter.
    bag().loadData = "1001&100&0|2001&1&0|1100&3&1|9999&1&0";
    expect(bag().saveData).toBe("1001&100&0|1100&3&1");
    for (const empty of ["", null, undefined]) {
        bag().loadData = empty;
        expect(bag().saveData).toBe("");
    }
});

test("goods come and go, energy goes to the lord", () => {
    const refreshed = vi.spyOn(EventManager, "dispatchEvent");
    // The mark is cleared before the energy, so the false expected below covers the energy as well
    // as the refused amounts.
    SaveMark.instance.willSave = false;
    bag().addItem(Good.ENERGY, 30, true);
    expect([LordProxy.instance.curEnergy.v, bag().list.length, refreshed.mock.calls.length]).toEqual([130, 0, 1]);
    // Zero, negative and NaN amounts must neither create an entry, nor send an event, nor mark the
    // game for saving. A NaN let through would spoil each later sum.
    for (const amount of [0, -5, Number.NaN]) bag().addItem(Good.GOLD, amount, true);
    bag().useItem(Good.GOLD, -1, true);
    expect([bag().list.length, SaveMark.instance.willSave]).toEqual([0, false]);

    // The piece leaves the goods list alone, so gold is its one entry.
    bag().addItem(2001, 1, false);
    bag().addItem(Good.GOLD, 50, false);
    bag().addItem(Good.GOLD, 50, true);
    // The third argument asks for the event: one came from the energy and one from the second 50
    // gold, 2 in all.
    expect([bag().getNum(Good.GOLD), bag().list.length, refreshed.mock.calls.length]).toEqual([100, 1, 2]);
    SaveMark.instance.willSave = false;
    // Using 0 changes no amount but still marks the game for saving, unlike the -1 above.
    bag().useItem(Good.GOLD, 0, false);
    expect(SaveMark.instance.willSave).toBe(true);
    // Using 101 of 100 ends at 0 rather than -1, and the empty entry leaves the list.
    bag().useItem(Good.GOLD, 101, false);
    expect([bag().getNum(Good.GOLD), bag().list.length]).toEqual([0, 0]);
});

test("costs are told, tested and paid", () => {
    const needs = [new NeedVO(Good.GOLD, 5), new NeedVO(Good.JAR, 150)];
    bag().addItem(Good.GOLD, 3, false);
    expect(needs.map(need => need.amountInfor)).toEqual(['<font color="missing">3/5</font>', '<font color="missing">150</font>']);
    // The elements are evaluated from left to right: said.length is read after the silent test and
    // before the one that speaks.
    expect([NeedUtils.isLack(needs, false), said.length, NeedUtils.isLack(needs), NeedUtils.isLack([])]).toEqual([true, 0, true, false]);
    expect([GoodUtils.checkUse(Good.JAR, 1), ...said]).toEqual([false, "lackText:1000", "lackText:1101"]);
    bag().addItem(Good.GOLD, 3, false);
    // checkUse also pays: 3 + 3 gold cover the 6, and nothing is left.
    expect([GoodUtils.checkUse(Good.GOLD, 6), bag().getNum(Good.GOLD)]).toEqual([true, 0]);
});

test("equipment of the configuration is rolled at each grant, what was shown is granted once", () => {
    // The third argument marks an entry of the configuration, which holds no piece of its own; the
    // other reward makes its piece at once, so that it can be shown.
    const config = new RewardVO(2001, 3, true);
    const shown = new RewardVO(2001, 1);
    expect([config.equipVO, shown.equipVO?.equipInfo.id]).toEqual([null, 2001]);
    RewardUtils.addMulti([config, shown], true);
    // The second grant makes another new piece for config but does not add the shown one again: 2
    // + 1 = 3, despite the amount of 3 in config. The false keeps it from being announced, so one
    // message remains.
    RewardUtils.addMulti([config, shown], false);
    const { list } = EquipProxy.instance;
    expect([list.length, new Set(list).size, list.includes(shown.equipVO!), config.equipVO, ...said]).toEqual([
        3,
        3,
        true,
        null,
        "rewards:2",
    ]);
});

test("merged rewards leave the configuration's own entries alone", () => {
    const config = ConfigGame.instance.getReward(1)!;
    const out = RewardUtils.concatList([...config, new RewardVO(2001, 1)], []);
    // The same entries are merged a second time, so 50 + 50 gives 100 and 2 + 2 gives 4. Had out
    // taken over the objects of config, the 50 and 2 checked below would have grown too.
    RewardUtils.concatList(config, out);
    expect(out.map(({ id, amount }) => [id, amount])).toEqual([
        [1001, 100],
        [1101, 4],
        [2001, 1],
    ]);
    expect(config.map(({ amount }) => amount)).toEqual([50, 2]);
    expect(RewardUtils.concatName(config)).toBe("元宝×50，木匣×2");
});

test("a drop shows its chances", () => {
    const drop = ConfigGame.instance.getDrop(Drop.DRAW_PLAIN)!;
    // Rates are in percent: 1000 is certain, while 1100 and 1101 come to 100 together.
    expect([1000, 1100, 1101].map(id => DropUtils.countRate(id, drop))).toEqual([100, 15, 85]);
});

test("tokens that recruit come first, props can be opened from the lord's level on", () => {
    bag().loadData = "3101&9&0|3102&10&0|1100&1&0";
    expect(
        bag()
            .getLabel(4)
            .map(good => good.canEmploy),
    ).toEqual([true, false]);
    // Once hero 102 is employed, his token has nobody left to recruit, however many are held.
    HeroProxy.instance.addEmploy(102);
    expect(bag().getVO(3102)!.canEmploy).toBe(false);
    expect(bag().getVO(1100)!.canOpen).toBe(false);
    LordProxy.instance.vo.level.setv(10);
    expect(bag().getVO(1100)!.canOpen).toBe(true);
    expect(bag().getVO(1100)!.extraStr).toBe("数量：1\n售价：5");
});

test.each([
    { rolls: [0.29, 0], quality: 1, atts: 1 },
    { rolls: [0.3, 0.4], quality: 2, atts: 1 },
    { rolls: [0.84, 0.5], quality: 3, atts: 2 },
    { rolls: [0.94, 0.86], quality: 4, atts: 3 },
    { rolls: [0.95, 0.85], quality: 5, atts: 2 },
])("a roll of $rolls gives quality $quality with $atts attributes", ({ rolls, quality, atts }) => {
    // Rolls after the two prepared ones fall back to 0, which makes the choice and size of the
    // attributes predictable.
    const next = vi.spyOn(Random, "next").mockReturnValue(0);
    for (const roll of rolls) next.mockReturnValueOnce(roll);
    const equip = GoodUtils.createEquip(EquipProxy.instance.getInfo(2001)!);
    // With those zeros the attributes come in the order 4, 3, 7, cut to the expected number.
    expect([equip.quality, ...equip.baseArr.map(att => att.id)]).toEqual([quality, ...[4, 3, 7].slice(0, atts)]);
    expect(equip.baseArr[0].num.v).toBe(quality);
});
