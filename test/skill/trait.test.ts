/*
 * Runs hero traits on an empty battle ground and reads their effect from the units' figures. Each
 * test opens a fresh ground, places units with chosen coordinates, teaches them a skill by id with
 * a parameter string, and then calls execute or lets time run. The ground is shared through one
 * variable that is filled before each test and closed after it, so no unit or timer is carried
 * from one test to the next.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { skill as traits } from "../../content/tables/skills/traits";
import { ConstRole } from "../../src/battle/ConstRole";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { HurtData } from "../../src/battle/vo/HurtData";
import { Buff } from "../../src/config/ids/Buff";
import { type Ground, openGround } from "../worlds/ground";

let ground: Ground;
beforeEach(async () => {
    ground = await openGround();
});
afterEach(() => ground.close());

const BLADE = { range: 200, unit: "0&1&2", hurt_list: "0&0&0&0" };

test.each([
    { id: 602, side: "left", hit: [0], cold: 608 },
    { id: 603, side: "right", hit: [1], cold: 608 },
    { id: 604, side: "up", hit: [2], cold: 609 },
    { id: 605, side: "down", hit: [3], cold: 609 },
])("strikes to the $side from where it stood first, and coldly with $cold", ({ id, hit, cold }) => {
    // The owner is taught at (900, 250). Foes 0 to 3 stand 150, 150, about 120 and about 130 away,
    // one on each side, while the fifth at x 699 is 201 away and so just beyond the range of 200.
    const owner = ground.add(0, 900, 250, { atk: 100 });
    const foes = [
        [750, 255],
        [1050, 245],
        [890, 130],
        [910, 380],
        [699, 250],
    ].map(([x, y]) => ground.add(1, x, y));
    const strike = ground.teach(owner, { id, ...BLADE, param_list: "50" });
    // The move comes after teaching and before the blow. The same foes are still hit, which shows
    // that the area belongs to the place where the owner first stood.
    owner.setLocation(400, 100);
    strike.execute();
    const struck = (): number[] => foes.flatMap(({ vo }, i) => (vo.curHP.v < 1000 ? [i] : []));
    expect([struck(), foes[hit[0]].vo.curHP.v, foes[hit[0]].buff.isExist(Buff.SLOWED)]).toEqual([hit, 950, false]);
    ground.teach(owner, { id: cold });
    strike.execute();
    expect([struck(), foes[hit[0]].buff.isExist(Buff.SLOWED)]).toEqual([hit, true]);
});

test("an archer's extra arrows fly at others in reach, and bring no further ones", () => {
    const archer = ground.add(0, 700, 200, { atk: 50 }, 3);
    const foes = [750, 800, 850, 890, 1200].map(x => ground.add(1, x, 200));
    // The current target keeps its 1000, because this call sets off the trait and not the archer's
    // own shot. The parameter 2 lets two arrows fly, so the foes at 800 and 850 lose 50 each and
    // the one at 890 loses nothing.
    archer.curTarget = foes[0];
    ground.teach(archer, { ...traits.find(({ id }) => id === 601)!, param_list: "2" });
    archer.execute(ConstRole.DURING_ATK_FRONT);
    ground.run(3);
    expect(foes.map(({ vo }) => vo.curHP.v)).toEqual([1000, 950, 950, 1000, 1000]);
});

// Each function takes the starting figure away, so what is left is the sum of all runs. For 610
// that is 10 twice, while 612 runs seven times and must still stop at 20.
test.each<[id: number, param: string, runs: number, value: (unit: BaseRole, target: BaseRole) => number]>([
    [610, "10", 2, unit => unit.vo.curATK.v - 100],
    [611, "10", 2, unit => unit.vo.curROF.v - 100],
    [612, "10", 7, unit => unit.vo.curBeiPhy.v - 2 + 0],
    [614, "5", 2, (_, target) => 200 - target.vo.curDefPhy.v],
    [615, "5", 2, (_, target) => 200 - target.vo.curDefMag.v],
    [617, "1", 2, (_, target) => 1000 - target.vo.curHP.v],
])("trait %i with %s runs %i times and makes 20 in all", (id, param, runs, value) => {
    const [owner, target] = [ground.add(0, 700, 200), ground.add(1, 800, 200, { defPhy: 200, defMag: 200 })];
    owner.curTarget = target;
    const skill = ground.teach(owner, { id, param_list: param });
    for (let run = 0; run < runs; run++) skill.execute();
    expect(value(owner, target)).toBe(20);
});

test("every third blow is worth double when two warm it up", () => {
    const skill = ground.teach(ground.add(0, 700, 200), { id: 620, param_list: "2" });
    const blows = Array.from({ length: 6 }, () => {
        // A new packet for each blow keeps a doubled value from being passed on. The count starts
        // again after the double one, so the fourth blow is worth 100.
        const packet = new HurtData(null);
        packet.value.setv(100);
        skill.execute(packet);
        return packet.value.v;
    });
    expect(blows).toEqual([100, 100, 200, 100, 100, 200]);
});

test("the book of the dead opens sooner on a higher level, from its change on", () => {
    const skill = ground.teach(ground.add(0, 700, 200), { id: 625, during: 1, param_list: "4;1" });
    const opened = vi.spyOn(skill, "showName").mockReturnValue();
    ground.run(3.5);
    // At 3.5 the first level is 0.5 short of its 4. Had that wait gone on after the change, the
    // book would open within the next 0.9, which the first check rules out.
    skill.refreshLevel(2);
    ground.run(0.9);
    expect(opened).not.toHaveBeenCalled();
    ground.run(0.2);
    expect(opened).toHaveBeenCalledTimes(1);
});

test("every third blow brings resting skills nearer", () => {
    const owner = ground.add(0, 700, 200);
    const active = ground.teach(owner, { id: 109, cooldown: 8 });
    active.execute();
    ground.run(5);
    // About 3 of the 8 are left when the trait is taught. Its 5 is more than that, so the third
    // run ends the cooldown at once, while two runs must change nothing.
    const trait = ground.teach(owner, { id: 629, param_list: "5" });
    for (let run = 0; run < 2; run++) trait.execute();
    ground.run(0.05);
    expect(active.isCooldown).toBe(true);
    trait.execute();
    ground.run(0.05);
    expect(active.isCooldown).toBe(false);
});
