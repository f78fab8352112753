import { afterEach, beforeEach, expect, test } from "vitest";
import { ConstRole } from "../../src/battle/ConstRole";
import type { BattleVO } from "../../src/battle/vo/BattleVO";
import { HurtData } from "../../src/battle/vo/HurtData";
import { Buff } from "../../src/config/ids/Buff";
import type { ActiveSkill } from "../../src/skill/ActiveSkill";
import { BuffData } from "../../src/skill/buff/BuffData";
import { type Ground, openGround } from "../worlds/ground";

let ground: Ground;
beforeEach(async () => {
    ground = await openGround();
});
afterEach(() => ground.close());

const STATS = { hp: 1000, atk: 95, defPhy: 205, defMag: 105, miss: 10, critPhy: 20, critMag: 20, rePhy: 10, reMag: 10, spd: 100, mana: 3 };

/** What changes while the buff runs; all is as before when it has ended. */
test.each<[id: number, param: number[], change: Partial<Record<keyof BattleVO, number>>]>([
    [100, [20], { curROF: 20 }],
    [101, [10], { curATK: 9 }],
    [102, [30], { curePer: 30 }],
    [103, [10, 5], { curATK: 9, curRePhy: 5 }],
    [105, [10], { curDefPhy: 20 }],
    [106, [10], { skillPer: 10 }],
    [107, [10], { curCritPhy: 10 }],
    [108, [10], { curDefMag: 10 }],
    [109, [10, 5], { curATK: 9, curReMag: 5, hurtPhyPer: 50 }],
    [110, [30, 8], { curCritPhy: 8, extraSPD: 30 }],
    [111, [10, 99], { curDefPhy: 20, curDefMag: 10 }],
    [113, [2], { curMana: 2 }],
    [115, [10], { curCritMag: 10 }],
    [122, [10], { curATK: 9 }],
    [128, [5], { curRePhy: 5 }],
    [129, [5], { curReMag: 5 }],
    [130, [5], { curMISS: 5 }],
    [201, [10], { curDefMag: -10 }],
    [202, [10], { curATK: -9 }],
    [206, [10], { curDefPhy: -20 }],
    [207, [4], { curMISS: -4 }],
    [208, [25], { extraSPD: -25 }],
    [210, [], { extraSPD: 100 }],
    [212, [20], { curROF: -20 }],
    [216, [2], { curMana: -2 }],
    [217, [1, 10], { curATK: -9 }],
    [218, [30], { curePer: -30 }],
    [220, [8], { curCritPhy: -8, curCritMag: -8 }],
    [221, [25], { curROF: -25, extraSPD: -25 }],
    [222, [20, 30], { curROF: -20, extraSPD: -30 }],
    [224, [], { curDefPhy: -205, curDefMag: -105 }],
])("buff %i with %j changes %j", (id, param, change) => {
    const unit = ground.add(0, 800, 200, STATS);
    const values = (): Record<string, number> =>
        Object.fromEntries(Object.entries(unit.vo).flatMap(([name, cell]) => (typeof cell?.v === "number" ? [[name, cell.v]] : [])));
    const counted = (now: Record<string, number>, old: Record<string, number>): Record<string, number> =>
        Object.fromEntries(Object.keys(now).flatMap(name => (now[name] === old[name] ? [] : [[name, now[name] - old[name]]])));
    const before = values();
    unit.buff.add(new BuffData(id as Buff, 0.5, param));
    expect(counted(values(), before)).toMatchObject(change);
    ground.run(0.6);
    const { curSPD, curHP, hurtValue, ...left } = counted(values(), before);
    expect([left, unit.buff.isExist(id as Buff)]).toEqual([{}, false]);
});

test("a cut below 0 ends at 0, and all of it comes back", () => {
    const { buff, vo } = ground.add(0, 800, 200, STATS);
    buff.add(new BuffData(Buff.MANA_CUT, 0.5, [5]));
    expect(vo.curMana.v).toBe(0);
    ground.run(0.6);
    expect(vo.curMana.v).toBe(5);
});

test.each([
    { rule: "replace", id: 102, now: 2, later: 1, effect: 30 },
    { rule: "stack", id: 107, now: 2, later: 2, effect: 60 },
    { rule: "keep", id: 117, now: 1, later: 1, effect: 0 },
])("a second buff of one id: $rule", ({ id, now, later, effect }) => {
    const unit = ground.add(0, 800, 200);
    for (const _ of [1, 2]) unit.buff.add(new BuffData(id as Buff, 5, [30]));
    expect(unit.buff.getBuffNum(id)).toBe(now);
    ground.run(0.02);
    expect([unit.buff.getBuffNum(id), unit.vo.curePer.v + unit.vo.curCritPhy.v]).toEqual([later, effect]);
});

test.each([114, 119, 121])("under buff %i only good buffs are taken", id => {
    const unit = ground.add(0, 800, 200);
    unit.buff.add(new BuffData(id as Buff, 5));
    unit.buff.add(new BuffData(Buff.SLOWED, 5, [10]));
    unit.buff.add(new BuffData(Buff.PHYSICAL_DEFENCE, 5, [10]));
    expect([unit.buff.hasBad, unit.buff.isExist(Buff.PHYSICAL_DEFENCE)]).toEqual([false, true]);
});

test("a buff that is not there, or comes to the dead, leaves no trace", () => {
    const unit = ground.add(0, 800, 200);
    unit.buff.add(new BuffData(999 as Buff, 5));
    unit.setDirectHurt(5000);
    unit.buff.add(new BuffData(Buff.ATTACK, 5, [10]));
    expect([unit.buff.hasGood, unit.buff.hasBad]).toEqual([false, false]);
});

test("poison acts once an interval and ends with its time", () => {
    const unit = ground.add(1, 800, 200);
    unit.buff.add(new BuffData(Buff.POISONED, 3.2, [7]));
    ground.run(0.9);
    expect(unit.vo.curHP.v).toBe(1000);
    ground.run(3);
    expect([unit.vo.curHP.v, unit.buff.isExist(Buff.POISONED)]).toEqual([979, false]);
});

test("with its back to the water a unit strikes harder for what it took, and remembers the rest", () => {
    const unit = ground.add(0, 800, 200, { hp: 1000, atk: 200 });
    unit.buff.add(new BuffData(Buff.LAST_STAND, 9, [10, 5]));
    const gains = [250, 60, 80].map(damage => {
        const packet = new HurtData(null);
        packet.value.setv(damage);
        unit.setHurt(packet);
        return unit.vo.curATK.v - 200;
    });
    expect(gains).toEqual([20, 30, 30]);
});

test("a shield eats what it can, all but one point, and breaks", () => {
    const unit = ground.add(0, 800, 200);
    unit.buff.add(new BuffData(Buff.SHIELD, 9, [100]));
    const losses = [30, 50, 40, 40].map(damage => {
        const before = unit.vo.curHP.v;
        unit.countHurt(damage, 0, true);
        return before - unit.vo.curHP.v;
    });
    expect(losses).toEqual([1, 1, 20, 40]);
});

test("a statue loses its good buffs, and neither walks nor strikes until it wakes", () => {
    const [statue, prey] = [ground.arena.add(0, 1, 600, 200, { spd: 100 }), ground.add(1, 900, 200)];
    statue.buff.add(new BuffData(Buff.ATTACK, 9, [10]));
    statue.buff.add(new BuffData(Buff.STUNNED, 2, [ConstRole.RIGOR_STONE]));
    ground.run(1.9);
    expect([statue.x, statue.buff.hasGood, prey.vo.curHP.v]).toEqual([600, false, 1000]);
    ground.run(4);
    expect([statue.x > 700, prey.vo.curHP.v < 1000]).toEqual([true, true]);
});

test("a statue that breaks falls in its own colours", () => {
    const statue = ground.add(0, 800, 200);
    statue.buff.add(new BuffData(Buff.STUNNED, 9, [ConstRole.RIGOR_STONE]));
    const { hurtEffect } = statue.view;
    expect(hurtEffect.grey).toBe(1);
    statue.setDirectHurt(5000);
    expect(hurtEffect.grey).toBe(0);
});

test.each([
    { id: 210, param: [], status: "AI_ESCAPE" },
    { id: 223, param: ["SEQ_SCARECROW_STAND"], status: "AI_ANIMAL" },
])("buff $id holds a unit in $status, and lets it go", ({ id, param, status }) => {
    const unit = ground.arena.add(0, 1, 800, 200);
    unit.buff.add(new BuffData(id as Buff, 1, param));
    expect(unit.curStatus).toBe(status);
    ground.run(1.1);
    expect(unit.curStatus).toBe("AI_STAND");
});

test("of three hand in hand, a hit on one hurts the other two, as long as they hold on", () => {
    const group = [700, 800, 900].map(x => ground.add(1, x, 200));
    for (const unit of group) unit.buff.add(new BuffData(Buff.LINKED, 2, [10, group]));
    const packet = new HurtData(null);
    packet.value.setv(100);
    group[0].setHurt(packet);
    expect(group.map(({ vo }) => vo.curHP.v)).toEqual([900, 990, 990]);
    ground.run(2.1);
    group[0].setHurt(packet);
    expect(group.map(({ vo }) => vo.curHP.v)).toEqual([800, 990, 990]);
});

test("a cursed hero pays for the skills it releases with a part of their damage", () => {
    const hero = ground.add(1, 800, 200, { atk: 200 }, 4);
    hero.buff.add(new BuffData(Buff.BACKLASH, 9, [50]));
    ground.teach<ActiveSkill>(hero, { id: 109, hurt_list: "0&0&1&0", param_list: "150" }).execute();
    expect(hero.vo.curHP.v).toBe(850);
});
