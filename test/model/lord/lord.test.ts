/*
 * Checks the lord's saved section and the state around it: heroes, teams, energy, experience,
 * talents and favour. The model is started again before each test, and the tests change the
 * proxies' single instances, then read the result from the live objects, from the section or from
 * the messages in said. The helper section() takes the save through JSON and back, so a section
 * kept for later does not change with the live lord. The bonus tests call addAtt directly and
 * collect what it hands to its callback.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { Favour, Npc } from "../../../src/config/ids/Npc";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { FeelProxy } from "../../../src/model/lord/FeelProxy";
import { LordProxy, type LordSection } from "../../../src/model/lord/LordProxy";
import { LordVO } from "../../../src/model/lord/LordVO";
import type { Talent_Data_Handler } from "../../../src/model/lord/Talent_Data_Handler";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { startModel } from "../../worlds/model";

/**
 * Messages shown to the player in the running test, as kind and text joined by a colon. startModel
 * hands out the list, so it must be taken anew before each test.
 */
let said: string[];
beforeEach(async () => {
    ({ said } = await startModel());
});

/**
 * A function and not a constant, because the instance must be looked up after startModel has run,
 * not while the module is loading.
 */
const proxy = () => LordProxy.instance;
const lord = () => proxy().vo;
const section = () => JSON.parse(JSON.stringify(proxy().saveData)) as LordSection;

// Pins the exact layout of a fresh save, down to which empty collections are null and which are an
// empty string or list. The fourth group is the one team that does not start empty.
test("a new lord's section", () => {
    expect(section()).toEqual({
        main: {
            base: [1, 1, 0, 0],
            hero: [],
            karma: null,
            npc: "103&0|202&0|204&0",
            talent: "",
            gongfa: null,
            pet: [],
            fashion: "",
            union: 0,
        },
        group: [[], [], [], [1, 2, 3, 0], []],
        energy: 100,
    });
});

test("a lord comes back from his section, his collections and all", () => {
    HeroProxy.instance.addEmploy(101, 2);
    HeroProxy.instance.addEmploy(102);
    lord().level.setv(30);
    lord().karma.list[0].status.setv(1);
    lord().gongfa.list[0].level.setv(2);
    lord().fashion.list[0].status.setv(2);
    lord().talent.list[0].level.setv(1);
    lord().npc.getVO(Npc.ESCORT)!.value.setv(99);
    proxy().sweep = [101, 102];
    proxy().curEnergy.setv(250);
    // Attributes are recomputed after the last change and before the rating is noted, so that the
    // lord loaded from the section can be held against the same number.
    HeroProxy.instance.updateAllAtt();
    const saved = section();
    const rating = lord().hero.getVO(101)!.br.v;
    expect(saved.main).toMatchObject({ karma: "1", gongfa: "1&2", fashion: "1&2", talent: "1&1", npc: "103&0|202&99|204&0" });

    proxy().loadData = saved;
    expect(section()).toEqual(saved);
    expect([lord().hero.getVO(101)!.br.v, lord().hero.getVO(101)!.skinID]).toEqual([rating, 1001]);
    // A section with four of its five groups must still load, and soloTeam must then be an empty
    // list and not undefined.
    proxy().loadData = { ...saved, group: saved.group!.slice(0, 4) };
    expect(proxy().soloTeam).toEqual([]);
    // Loading null has to wipe what was loaded before: level 30, energy 250 and the sweep list
    // fall back to 1, 100 and empty.
    proxy().loadData = null;
    expect([lord().level.v, proxy().curEnergy.v, proxy().sweep]).toEqual([1, 100, []]);
});

test("a rival's union skills count by his own record", () => {
    HeroProxy.instance.addEmploy(101);
    const record = { ...section().main, gongfa: "1&1" };
    // Both rivals are built from the same record and differ only in union, 0 or 1. The player's
    // own union is 0 in both passes, so a difference in attack can come only from the rival's
    // record.
    const attack = [0, 1].map(union => {
        const rival = new LordVO();
        rival.loadData = { ...record, union };
        return rival.hero.list[0].attack.v;
    });
    expect(attack[1] - attack[0]).toBeCloseTo(11);
});

test("heroes who left leave the teams", () => {
    HeroProxy.instance.addEmploy(101);
    HeroProxy.instance.addEmploy(103);
    proxy().soloTeam = [103, 102, 101];
    // 102 was never employed, so handleEnter takes it out of the team. The others keep their
    // order, 103 before 101.
    proxy().handleEnter();
    expect(proxy().soloTeam).toEqual([103, 101]);
});

test("energy grows to its maximum, and beyond it by force", () => {
    const energy = proxy().curEnergy;
    energy.setv(95);
    // From 95, adding 2 gives 97, and 50 more stops at 100. The forced 50 gives 150, and the plain
    // 1 after it must neither add nor cut the surplus back to 100.
    proxy().addEnergy(2);
    expect(energy.v).toBe(97);
    proxy().addEnergy(50);
    expect(energy.v).toBe(100);
    proxy().addEnergy(50, true);
    proxy().addEnergy(1);
    expect(energy.v).toBe(150);
    // The entries are evaluated from left to right, so energy.v is read last and shows that the
    // accepted use of 150 has spent it all. Two uses are refused, -1 and 151, yet one message is
    // left.
    expect([proxy().checkEnergyUse(-1), proxy().checkEnergyUse(151), proxy().checkEnergyUse(150), energy.v]).toEqual([
        false,
        false,
        true,
        0,
    ]);
    expect(said).toEqual(["lackText:1002"]);
});

// Rows stand on both sides of a threshold: 164 leaves level 1 as it is, 165 gives level 2.
// Reaching 30 is told as news that also names the energy maximum of 130, and at level 100 even
// nine million experience changes nothing and says nothing.
test.each([
    { level: 1, exp: 164, reached: 1, message: [] },
    { level: 1, exp: 165, reached: 2, message: ["topText:主公升至2级"] },
    { level: 49, exp: 132_165, reached: 50, message: ["topText:主公升至50级"] },
    { level: 50, exp: 137_499, reached: 50, message: [] },
    {
        level: 29,
        exp: 46_500,
        reached: 30,
        message: ['news:主公升至<font color="good">30</font>级，体力上限<font color="good">130</font>'],
    },
    { level: 100, exp: 9_000_000, reached: 100, message: [] },
])("$exp experience at level $level", ({ level, exp, reached, message }) => {
    lord().level.setv(level);
    proxy().addExpWithTip(exp);
    expect([lord().level.v, said]).toEqual([reached, message]);
});

describe("bonuses in battle", () => {
    // Feeds a source just the hero fields given here and records the arguments of each callback
    // call without the first. One inner list in the result is thus one bonus, and an empty result
    // means that the hero gets none.
    const bonus = (source: { addAtt: Talent_Data_Handler["addAtt"] }, type: number, mainAtt: number, isFar = false) => {
        const added: unknown[] = [];
        source.addAtt({ baseInfo: { type, mainAtt }, skinInfo: { isFar } }, (_, ...att) => added.push(att));
        return added;
    };

    test("talents strengthen the heroes of one main attribute", () => {
        const { talent } = lord();
        // Talent 1 at level 2 adds 6 to a hero whose type and main attribute are both 1. The
        // record for 99 adds nothing.
        talent.loadData = "1&2|99&1";
        expect([bonus(talent, 1, 1), bonus(talent, 1, 0), bonus(talent, 0, 1)]).toEqual([[[4, 6, true]], [], []]);
    });

    test("favour strengthens the units it names", () => {
        const { npc } = lord();
        npc.loadData = "202&10";
        // The bonus goes to the near unit of type 0. The same unit with isFar set, and a unit of
        // type 1, get nothing.
        expect([bonus(npc, 0, 0), bonus(npc, 0, 0, true), bonus(npc, 1, 0)]).toEqual([[[4, 5, true]], [], []]);
    });
});

test("a talent needs its forerunner, the lord's level and points", () => {
    const { talent } = lord();
    const [first, second] = talent.list;
    expect([talent.canUpgrade(first), talent.canUpgrade(second)]).toEqual([true, false]);
    first.level.setv(1);
    // With the first talent at level 1 it can rise no further and the second is free, yet hasDot
    // is still false: it asks for more than canUpgrade does. Progress in hell turns it on, and
    // curDot at 0 turns it off again.
    expect([talent.canUpgrade(first), talent.canUpgrade(second), talent.hasDot]).toEqual([false, true, false]);
    HellProxy.instance.cur.setv(4);
    expect(talent.hasDot).toBe(true);
    lord().curDot.setv(0);
    expect(talent.hasDot).toBe(false);
});

test("favour unlocks what the services ask for", () => {
    const feel = FeelProxy.instance;
    const favour = lord().npc.getVO(Npc.ESCORT)!.value;
    // 99 and 100 lie on either side of a step: the escort places go from 1 to 2. An unknown npc
    // gives 0 and does not throw.
    favour.setv(99);
    expect([
        feel.getUnlockNum(Npc.ESCORT, Favour.ESCORT_PLACES),
        feel.getUnlockList(Npc.ESCORT, Favour.SHOP_GOODS),
        feel.hasUnlock(Npc.ESCORT, Favour.RECIPES),
    ]).toEqual([1, [5, 7, 9], false]);
    favour.setv(100);
    expect([feel.getUnlockNum(Npc.ESCORT, Favour.ESCORT_PLACES), feel.getUnlockNum(999 as Npc, Favour.ESCORT_PLACES)]).toEqual([2, 0]);
    expect(
        lord()
            .npc.getList(2)
            .map(({ baseInfo }) => baseInfo.id),
    ).toEqual([202]);
});
