/*
 * Checks how AttUtils words an attribute and how it adds a bonus to a hero or his army. The texts
 * show that whole numbers are cut, not rounded, and that the unit depends on the attribute and the
 * percent flag. For bonuses, the cells of both holders are compared before and after, so a change
 * in a wrong cell is noticed too.
 */
import { beforeEach, expect, test } from "vitest";
import { snum } from "../../../src/core/snum";
import { AttUtils } from "../../../src/model/hero/AttUtils";
import { HeroGameVO } from "../../../src/model/hero/HeroGameVO";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { startModel } from "../../worlds/model";

beforeEach(() => startModel());

test.each([
    { id: 3, value: 12.7, text: "生命+12" },
    { id: 3, value: 12.5, isPer: true, text: "生命+12.5%" },
    { id: 7, value: 5, text: "闪避+5.00%" },
    { id: 8, value: 1.5, text: "物暴伤+1.50倍" },
    { id: 15, value: 20.9, text: "攻速+20%" },
])("attribute $id of $value reads $text", ({ id, value, isPer, text }) => {
    expect(AttUtils.format(id, value, "+", isPer)).toBe(text);
    // Without a sign the name goes as well, so the pattern strips everything up to the plus.
    expect(AttUtils.format(id, value, undefined, isPer)).toBe(text.replace(/^[^+]*\+/, ""));
});

test.each([
    { id: 4, isPer: true, hero: ["per_atk", 5], army: ["per_atk", 5] },
    { id: 10, isPer: true, hero: ["crit_phy", 10], army: ["crit_phy", 10] },
    { id: 0, isPer: false, hero: ["pow", 16.3], army: null },
    { id: 16, isPer: false, hero: null, army: null },
])("a bonus on attribute $id, percent: $isPer", ({ id, isPer, hero, army }) => {
    // Both holders are built anew, so nothing from another case adds to the 5.
    const vo = new HeroGameVO(101, LordProxy.instance.vo);
    const cells = (holder: object) => Object.entries(holder).flatMap(([name, cell]) => (cell instanceof snum ? [[name, cell.v]] : []));
    // The values are turned into text now, because addAtt changes the snum objects in place.
    const before = [cells(vo), cells(vo.armyVO)].map(String);
    AttUtils.addAtt(vo, id, 5, isPer);
    AttUtils.addArmyAtt(vo.armyVO, id, 5, isPer);
    const changed = [vo, vo.armyVO].map((holder, i) => cells(holder).filter(cell => !before[i].includes(String(cell))));
    // An attribute without a cell, such as 16, must change nothing, and 0 reaches the hero but not
    // his army.
    expect(changed).toEqual([hero ? [hero] : [], army ? [army] : []]);
});
