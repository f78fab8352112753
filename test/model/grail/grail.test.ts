/*
 * Covers grails from creation to loss: loading the bag, wearing and exchanging, and the rolls
 * behind new attributes. GrailProxy holds those in the bag, while a worn one sits on its hero, so
 * ownership has to be checked in both places. HeroProxy.changeGrail moves a grail between the two
 * and sets its owner.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Random } from "../../../src/engine/Random";
import { GrailProxy } from "../../../src/model/grail/GrailProxy";
import { GrailUtils } from "../../../src/model/grail/GrailUtils";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { startModel } from "../../worlds/model";

beforeEach(() => startModel());
afterEach(() => vi.restoreAllMocks());

const bag = () => GrailProxy.instance;
const hero = () => {
    HeroProxy.instance.addEmploy(101);
    return LordProxy.instance.vo.hero.list[0];
};

test("the bag comes back from its section; attributes the row no longer has are dropped or rolled anew", () => {
    // Attribute 9 does not fit either row. Grail 1 still has attribute 4 and just loses the other;
    // grail 2 would be left with none, so it gets a new one. Entry 9 has no row and goes.
    bag().loadData = [
        [1, "3&2", "4&40&0|9&1&0"],
        [9, "1&1", ""],
        [2, "0&1", "9&1&0"],
    ];
    expect(bag().saveData).toEqual([
        [1, "3&2", "4&40&0"],
        [2, "0&1", "0&5&0"],
    ]);
    const [grail] = bag().list;
    expect([0, 3].map(level => grail.countAtt(grail.attArr[0], level))).toEqual([40, 80]);
    // The 40 in brackets is the growth between the two levels above, 80 - 40.
    expect(grail.splitAttStr).toBe('攻击：40<font color="good">(+40)</font>');
    bag().loadData = undefined;
    expect(bag().saveData).toBeNull();
});

test("a grail is owned once, worn or in the bag, and can be consumed from either", () => {
    const wearer = hero();
    bag().addNew(1);
    const [grail] = bag().list;
    HeroProxy.instance.changeGrail(wearer, grail);
    const worn = wearer.attack.v;
    // Grail 1 is worn and not in the list, yet it counts as owned, so this adds nothing.
    bag().addNew(1);
    bag().addNew(2);
    expect([bag().list.length, bag().curNum, grail.owner]).toEqual([1, 2, wearer]);
    HeroProxy.instance.changeGrail(wearer, bag().list[0]);
    expect([bag().list[0], grail.owner]).toEqual([grail, null]);
    HeroProxy.instance.changeGrail(wearer, grail);
    // Attack returns to the same value, so an exchange removes the old bonus completely.
    expect(wearer.attack.v).toBe(worn);
    // The grail is taken from its wearer; the next call names one that is not owned and changes
    // nothing.
    bag().delete(1);
    bag().delete(7);
    expect([bag().isExist(1), wearer.grailVO, bag().curNum]).toEqual([false, null, 1]);
});

test.each([
    { id: 1, level: 19, index: 1 },
    { id: 1, level: 20, index: 3 },
    { id: 2, level: 20, index: 2 },
])("grail $id fits a hero of strength at level $level by $index", ({ id, level, index }) => {
    const wearer = hero();
    wearer.level.setv(level);
    expect(GrailUtils.create(id, true)!.countIndex(wearer)).toBe(index);
});

// With three candidates even 0.99 gives no more than three. A limit belongs to the higher count:
// 0.29 gives 1, 0.3 gives 2.
test.each([
    { candidates: 3, roll: 0.99, count: 3 },
    { candidates: 4, roll: 0.29, count: 1 },
    { candidates: 4, roll: 0.3, count: 2 },
    { candidates: 5, roll: 0.95, count: 5 },
    { candidates: 9, roll: 0.91, count: 5 },
    { candidates: 9, roll: 0.97, count: 6 },
])("$candidates candidates and a roll of $roll give $count attributes", ({ candidates, roll, count }) => {
    vi.spyOn(Random, "next").mockReturnValue(roll);
    expect(GrailUtils.countNum(candidates)).toBe(count);
});
