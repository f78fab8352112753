/*
 * Pins the numbers of a hero: attributes from level, star and gear, suit bonuses, experience, and
 * the record that brings him back. Heroes are built directly and put into the lord's list, then
 * their cells are set and updateAtt computes the results. The lord is shared state, since karma,
 * gongfa, fashion and union on him also feed into his heroes. A change in a formula therefore
 * shows up here as a different number.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { AttData } from "../../../src/config/AttData";
import type { Hero } from "../../../src/config/ids/Hero";
import { EquipProxy } from "../../../src/model/equip/EquipProxy";
import { EquipVO } from "../../../src/model/equip/EquipVO";
import { GrailUtils } from "../../../src/model/grail/GrailUtils";
import type { HeroRecord } from "../../../src/model/hero/HeroGameVO";
import { HeroGameVO } from "../../../src/model/hero/HeroGameVO";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { startModel } from "../../worlds/model";

beforeEach(() => startModel());

const lord = () => LordProxy.instance.vo;

/**
 * Goes around HeroProxy, so level and star can be set freely; the attributes have to be brought up
 * to date by updateAtt.
 */
function hero(id: Hero, level = 1, star = 0): HeroGameVO {
    const vo = new HeroGameVO(id, lord());
    vo.level.setv(level);
    vo.star.setv(star);
    lord().hero.list.push(vo);
    return vo;
}

/** One source of each kind: slot, gem, viscus, office, grail, bond, union skill and fashion. */
function strengthen(vo: HeroGameVO): void {
    // The cells below are written directly, so a caller has to run updateAtt before reading any
    // result. The amounts are small and uneven to let a missing source show: the refined 7&1.5,
    // for instance, turns a miss of 5 into 6.5.
    const slot = vo.body.list[0];
    slot.forge.setv(2);
    slot.quality.setv(1);
    slot.gemArr[0].open.setv(1);
    slot.gemArr[0].gemID.setv(1400);
    slot.equip = new EquipVO(EquipProxy.instance.getInfo(2001)!);
    slot.equip.baseArr.push(new AttData("4&12.5"));
    slot.equip.refineArr.push(new AttData("7&1.5"));
    vo.viscus.level.setv(1);
    vo.office.setv(1);
    const grail = GrailUtils.create(1, false)!;
    grail.loadData = [1, "2&1", "4&10&0|3&5&1"];
    HeroProxy.instance.changeGrail(vo, grail);
    lord().karma.list[0].status.setv(1);
    lord().gongfa.list[0].level.setv(1);
    lord().fashion.list[0].status.setv(1);
    lord().isUnion = true;
}

// Expected values, calculated by hand.
const GOLDEN = [
    { id: 101, level: 1, star: 0, gear: false, values: [11.3, 9.16, 7.12, 492.5, 54.9, 20.8, 17.37, 5, 5, 10_153] },
    { id: 102, level: 30, star: 2, gear: false, values: [52.4, 49, 42.8, 1802, 203, 95, 88.66, 5, 7, 15_897] },
    { id: 103, level: 60, star: 3, gear: false, values: [95.2, 84.2, 85.2, 3160, 353.6, 172.5, 171.2, 5, 8, 23_709] },
    { id: 101, level: 30, star: 1, gear: true, values: [58.08, 44.4, 41.2, 2238.6, 299.74, 91.5, 87.26, 6.5, 6, 16_650] },
];

// The numbers in values stand in the order of the array built at the end. As an example, crit_phy
// is 5 plus the star: 5, 7, 8 and 6.
test.each(GOLDEN)("hero $id at level $level with $star stars, gear: $gear", ({ id, level, star, gear, values }) => {
    const vo = hero(id, level, star);
    if (gear) strengthen(vo);
    vo.updateAtt();
    const { pow, agi, wit, hp, attack, defend_phy, defend_mag, miss, crit_phy, br } = vo;
    expect([pow, agi, wit, hp, attack, defend_phy, defend_mag, miss, crit_phy, br].map(cell => cell.v)).toEqual(values);
});

test("computing again changes nothing, and leaving the union takes its skills away", () => {
    const vo = hero(101, 30, 1);
    strengthen(vo);
    vo.updateAtt();
    // updateAtt has to start from the bare values each time; if it added to the last result,
    // attack would grow here.
    vo.updateAtt();
    expect(vo.attack.v).toBe(299.74);
    // No updateAtt follows, so setUnion has to compute the heroes itself. The union skill was
    // worth 299.74 - 288.74 = 11.
    LordProxy.instance.setUnion(false);
    expect(vo.attack.v).toBe(288.74);
});

// Nothing comes with four pieces, attack with five, and hp only with all seven.
test.each([
    { worn: 4, pieces: 4, attack: 0, hp: 0 },
    { worn: 5, pieces: 5, attack: 10, hp: 0 },
    { worn: 7, pieces: 7, attack: 10, hp: 5 },
])("$pieces pieces of a suit", ({ worn, attack, hp }) => {
    const vo = hero(101);
    // Read before any piece is worn, so that the difference below holds the suit's bonus alone.
    const bare = vo.attack.v;
    for (const slot of vo.body.list.slice(0, worn)) slot.equip = new EquipVO(EquipProxy.instance.getInfo(2000 + slot.baseInfo.id)!);
    vo.updateAtt();
    // the set's third bonus raises power, which raises the attack too
    expect(vo.attack.v - bare).toBeCloseTo(worn === 7 ? attack + 60 : attack);
    // The bonus on hp is a percentage and is kept in a cell of its own, apart from the hp value.
    expect(vo.per_hp.v).toBe(hp);
    expect(!!vo.body.isFullSuit(2001)).toBe(worn === 7);
});

describe("experience", () => {
    // At level 49 one point decides: 240,299 is kept as it is, 240,300 raises the level and leaves
    // 0. A hero already at his lord's level keeps nothing of 5000, and without a star level 60 is
    // the end, where the surplus is lost.
    test.each([
        { from: 49, star: 1, lordLevel: 60, exp: 240_299, level: 49, rest: 240_299, gained: false },
        { from: 49, star: 1, lordLevel: 60, exp: 240_300, level: 50, rest: 0, gained: true },
        { from: 1, star: 0, lordLevel: 1, exp: 5000, level: 1, rest: 0, gained: false },
        { from: 59, star: 0, lordLevel: 99, exp: 9_000_000, level: 60, rest: 0, gained: true },
        // 300 to level 2, where the lord holds him back: 600 fits three more times.
        { from: 1, star: 0, lordLevel: 2, exp: 2300, level: 2, rest: 200, gained: true },
    ])("$exp at level $from under a lord of $lordLevel", ({ from, star, lordLevel, exp, level, rest, gained }) => {
        // The lord's level is a ceiling for the hero, so it is set before any experience is added.
        lord().level.setv(lordLevel);
        const vo = hero(101, from, star);
        expect(vo.addExp(exp)).toBe(gained);
        // curDot begins at 1 and grows by one with each level: from 49 to 50 it becomes 2.
        expect([vo.level.v, vo.curExp.v, vo.curDot.v]).toEqual([level, rest, 1 + level - from]);
    });
});

test("a hero's record keeps everything; one whose row is gone is dropped", () => {
    const vo = hero(101, 30, 1);
    strengthen(vo);
    vo.armyVO.getTrain(1)!.level.setv(2);
    vo.updateAtt();
    // The trip through JSON proves that the record is plain data; a cell object or an undefined
    // left in it would not come back the same.
    const record = JSON.parse(JSON.stringify(vo.saveData)) as HeroRecord;
    // Only the slot that was touched is written: its id, forge 2, quality 1, the gems as pairs of
    // open and id, and the piece with its own record.
    expect(record).toEqual([
        [101, 30, 1, 1, 1, 0, 80, 1, 1],
        "1&2",
        [[1, 2, 1, "1&1400|0&0|0&0|0&0|0&0", [2001, 1, "4&12.5", "7&1.5", 0]]],
        [1, "2&1", "4&10&0|3&5&1"],
    ]);
    const gone: HeroRecord = [[999, 1, 0, 0, 1, 0, 80, 1, 0], "", null, null];
    // This record carries its grail in a fifth place, with null in the fourth, and must still
    // load.
    const old: HeroRecord = [[102, 1, 0, 0, 1, 0, 80, 1, 0], "", null, null, [2, "0&1", ""]];
    // The list is emptied first, while vo lives on outside it for the comparison of ratings.
    lord().hero.list = [];
    lord().hero.loadData = [gone, record, old];
    // The record holds no computed attributes, so they are worked out again from what was loaded
    // and what the lord still has.
    lord().hero.updateAtt();
    expect(lord().hero.list.map(({ roleInfo }) => roleInfo.id)).toEqual([101, 102]);
    expect(lord().hero.list[0].saveData).toEqual(record);
    expect(lord().hero.list[0].br.v).toBe(vo.br.v);
    // The grail must point back to the loaded hero himself, not merely to an equal one.
    expect(lord().hero.list[1].grailVO?.owner).toBe(lord().hero.list[1]);
});
