/*
 * Checks who belongs to the lord and in what role: heroes that fight, vassals that serve, their
 * loyalty, and the equipment in their slots. HeroProxy is the usual entrance; it puts a new hero
 * either in the lord's list or with VassalProxy, and later questions about stars look in both.
 * Slots exchange pieces with the bag of EquipProxy. Changes made on the way have to set SaveMark,
 * or they would not be saved at the next change of scene.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { AttData } from "../../../src/config/AttData";
import type { Good } from "../../../src/config/ids/Good";
import { SaveMark } from "../../../src/core/scene/SaveMark";
import { snum } from "../../../src/core/snum";
import { Random } from "../../../src/engine/Random";
import { EquipProxy } from "../../../src/model/equip/EquipProxy";
import type { EquipVO } from "../../../src/model/equip/EquipVO";
import { GoodUtils } from "../../../src/model/good/GoodUtils";
import type { HeroGameVO } from "../../../src/model/hero/HeroGameVO";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { makeVassal } from "../../../src/model/hero/makeVassal";
import { recallVassal } from "../../../src/model/hero/recallVassal";
import { VassalProxy } from "../../../src/model/hero/VassalProxy";
import { VassalVO } from "../../../src/model/hero/VassalVO";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { startModel, TABLES } from "../../worlds/model";

beforeEach(() => startModel());
afterEach(() => vi.restoreAllMocks());

const heroes = () => LordProxy.instance.vo.hero;

test("the fifth common hero fights, the sixth serves, a rare one always fights", async () => {
    const { hero } = TABLES;
    // All heroes are made common except 107, so that the limit of five and the exception to it can
    // be seen in one run.
    await startModel({ tables: { hero: hero.map(row => ({ ...row, rare: row.id === 107 ? 2 : 1 })) } });
    for (const id of [101, 102, 103, 104, 105, 106, 107]) HeroProxy.instance.addEmploy(id, 1);
    // Hero 101 is already there: a second employment neither adds him again nor raises his star to
    // 3.
    HeroProxy.instance.addEmploy(101, 3);
    // The six are 101 to 105 and the rare 107; 106 came when the five common places were taken.
    expect(heroes().list).toHaveLength(6);
    expect(VassalProxy.instance.saveData).toBe("106&80&1");
    // A vassal's star is found as well, and 108, who was never employed, counts as 0.
    expect([101, 106, 108].map(id => HeroProxy.instance.getStarNum(id))).toEqual([1, 1, 0]);
    HeroProxy.instance.setHigherStar(101, 3);
    // A lower star is ignored, so 106 keeps his 1.
    HeroProxy.instance.setHigherStar(106, 0);
    expect([101, 106].map(id => HeroProxy.instance.getStarNum(id))).toEqual([3, 1]);
});

test("the lord's power counts rarity first, his strength the ratings alone", () => {
    // Twelve heroes are needed, so that ten others can push the common one out of the first ten.
    for (let id = 101; id <= 112; id++) HeroProxy.instance.addEmploy(id);
    const common = heroes().getVO(101)!;
    const rest = heroes().getVO(104)!.br.v;
    // The ratings are set by hand: 101 is far ahead and the other eleven are equal, which makes it
    // clear who was counted.
    common.br.setv(90_000);
    heroes().getVO(103)!.br.setv(rest);
    heroes().getVO(102)!.br.setv(rest);
    // brTen passes over 101 despite his 90,000 because ten rarer heroes come first; maxTenBr goes
    // by rating and takes him with nine others.
    expect([HeroProxy.instance.brTen.v, heroes().maxTenBr]).toEqual([10 * rest, 90_000 + 9 * rest]);
    expect(heroes().getMaxBrHero()).toBe(common);
});

// The second case is the one that refuses. The others show what prevents it: a loyalty of 85, only
// nine rare heroes, or a roll of 0.07 instead of 0.05.
test.each([
    { loyal: 85, rare: 10, refuses: false },
    { loyal: 80, rare: 10, refuses: true },
    { loyal: 80, rare: 9, refuses: false },
    { loyal: 79, rare: 10, roll: 0.07, refuses: false },
])("loyalty $loyal, $rare rare heroes, refuses: $refuses", ({ loyal, rare, roll = 0.05, refuses }) => {
    for (let id = 104; id < 104 + rare; id++) HeroProxy.instance.addEmploy(id);
    vi.spyOn(Random, "next").mockReturnValue(roll);
    const [hero] = heroes().list;
    hero.curLoyal.setv(loyal);
    expect(HeroProxy.instance.checkRefuse(hero)).toBe(refuses);
});

test("loyalty stays between nothing and its maximum", () => {
    const loyal = new snum(90);
    // 90 + 20 would be 110 and is held at 100; taking 110 from that is held at 0.
    HeroProxy.instance.changeLoyal(loyal, 20);
    expect(loyal.v).toBe(100);
    HeroProxy.instance.changeLoyal(loyal, -110);
    expect(loyal.v).toBe(0);
});

describe("a slot's better equipment", () => {
    // The one added attribute is attack, so the number passed in decides which of two pieces with
    // the same id scores higher.
    const piece = (id: Good, attack: number): EquipVO => {
        const equip = GoodUtils.newEquip(id)!;
        equip.baseArr.push(new AttData([4, attack]));
        return equip;
    };
    // Can be called several times in one test: employing 101 again changes nothing, and his level
    // and slot are set anew each time.
    const better = (worn: EquipVO | null, offer: EquipVO, level = 30): boolean => {
        HeroProxy.instance.addEmploy(101);
        const [hero] = heroes().list;
        hero.level.setv(level);
        hero.body.list[0].equip = worn;
        return HeroProxy.instance.hasBetterEquip(hero.body.list[0], [offer]);
    };

    test("fits, and has the higher level or score", () => {
        expect(better(null, piece(2001, 1))).toBe(true);
        // 2002 belongs in another slot, so even an empty one does not take it.
        expect(better(null, piece(2002, 1))).toBe(false);
        // Hero level 19 is too low for 2101; the default level of 30 is not in the way.
        expect(better(null, piece(2101, 1), 19)).toBe(false);
        expect(better(piece(2001, 5), piece(2001, 6))).toBe(true);
        expect(better(piece(2001, 5), piece(2101, 6))).toBe(true);
        // Level goes before score: 2001 does not replace 2101 although its attack is higher.
        expect(better(piece(2101, 5), piece(2001, 6))).toBe(false);
    });

    // An attack of 50 is not enough to break up a full suit; the offered piece must also be of a
    // higher level.
    test.each([
        { level: 1, isBetter: false },
        { level: 20, isBetter: true },
    ])("of level $level in place of a piece of a full suit of level 1: $isBetter", async ({ level, isBetter }) => {
        await startModel({ tables: { equip: TABLES.equip.map(row => (row.id === 2101 ? { ...row, limit_level: level } : row)) } });
        HeroProxy.instance.addEmploy(101);
        const [hero] = heroes().list;
        // Slot ids follow the last digits of the suit, so slot 1 gets 2001 and so on, one piece
        // for each slot.
        for (const slot of hero.body.list) slot.equip = piece(2000 + slot.baseInfo.id, 1);
        // better puts the same piece back and sets the hero to level 30, which leaves the suit
        // whole and allows the piece of level 20.
        expect(better(hero.body.list[0].equip, piece(2101, 50))).toBe(isBetter);
    });
});

test("changing pieces moves them between slot and bag", () => {
    HeroProxy.instance.addEmploy(101);
    const slot = heroes().list[0].body.list[0];
    const [first, second] = [GoodUtils.newEquip(2001)!, GoodUtils.newEquip(2101)!];
    EquipProxy.instance.list = [first, second];
    slot.handlePut(first, true);
    // The second piece pushes the first back into the bag, so that none is lost.
    slot.handlePut(second, true);
    expect([slot.equip, ...EquipProxy.instance.list]).toEqual([second, first]);
    slot.handleOff(true);
    // The slot is already empty; taking off again must not put a null or a second copy into the
    // bag.
    slot.handleOff(true);
    expect([slot.equip, ...EquipProxy.instance.list]).toEqual([null, first, second]);
});

// The cases that ignore the hero passed in still need him employed, as the test does that for all
// of them.
test.each<[string, (hero: HeroGameVO) => void]>([
    ["puts a piece on", ({ body }) => body.list[0].handlePut(GoodUtils.newEquip(2001)!, true)],
    ["takes it off", ({ body }) => body.list[0].handleOff(true)],
    ["changes his treasure", hero => HeroProxy.instance.changeGrail(hero, null)],
    ["changes his costume", ({ owner, roleInfo }) => owner.fashion.wear(roleInfo.id, null)],
    ["leaves the army", makeVassal],
    ["comes back to it", () => recallVassal(new VassalVO(102))],
])("when a hero %s, the next change of scene saves it", (_, change) => {
    HeroProxy.instance.addEmploy(101);
    // Employing may set the mark itself, so it is cleared just before the change under test.
    SaveMark.instance.willSave = false;
    change(heroes().list[0]);
    expect(SaveMark.instance.willSave).toBe(true);
});

test("vassals come back from their section without those whose row is gone, and the commonest are free to collect", () => {
    const section = "103&70&1|999&10&0|101&60&2";
    VassalProxy.instance.loadData = section;
    expect(VassalProxy.instance.saveData).toBe("103&70&1|101&60&2");
    // 103 was loaded ahead of 101, so the list is put in order rather than taken as it was saved.
    expect(VassalProxy.instance.collectList(1)[0].roleInfo.id).toBe(101);
    VassalProxy.instance.loadData = null;
    expect(VassalProxy.instance.saveData).toBeNull();
});
