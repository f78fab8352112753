/*
 * Releases hero skills on one shared battlefield and compares what happens to the units with the
 * expected record. The first table holds plain cases, the second looks at summoned units, and the
 * third acts after the release, for instance by killing a marked unit. The first and the third run
 * through check, which fills in the common parameters, sets the main attributes and finally asks
 * whether the skill has ended. The remaining tests call release directly, because they switch
 * camps, count blows or let the owner die at chosen moments.
 */
import { expect, test } from "vitest";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { ManaManager } from "../../../src/battle/manager/ManaManager";
import { SkillManager } from "../../../src/battle/manager/SkillManager";
import type { BaseRole } from "../../../src/battle/role/BaseRole";
import { HurtData } from "../../../src/battle/vo/HurtData";
import { Att } from "../../../src/config/ids/Att";
import { Buff } from "../../../src/config/ids/Buff";
import { BuffData } from "../../../src/skill/buff/BuffData";
import { fieldForAll } from "../../worlds/forAll";
import { type Case, checkRelease, type Field, type Name, type Release, release } from "../release";

const game = fieldForAll();

const { POWER, AGILITY, WIT } = Att;

/**
 * Where main is left out, check takes POWER. It also removes main from the case before passing the
 * rest on.
 */
interface HeroCase extends Case {
    /** Main attribute of the owner and his target; our second hero has another one. */
    main?: number;
}

/**
 * Finds the summoned units: those in the camp list that are not among the named units of the
 * field. They are compared as objects, so a summoned unit of the same kind as a named one still
 * counts.
 */
const others = ({ units }: Field): BaseRole[] => CampManager.instance.list.filter(unit => !Object.values(units).includes(unit));
/**
 * Some skills depend on the main attribute: 141 takes 200 from the target with POWER, but 100 with
 * WIT. Owner and target share the attribute, while the second hero differs, so a skill that looks
 * for equal or unequal attributes finds both.
 */
function setMain({ units: { owner, hero, target } }: Field, main: number): void {
    // An own property hides whatever the class offers under this name. When newly defined like
    // this it is read-only and fixed, so a second call on the same vo with another attribute would
    // throw.
    for (const unit of [owner, target]) Object.defineProperty(unit.vo, "mainAtt", { value: main });
    // The remainder stays between 0 and 2 and cannot equal main: 2 becomes 0.
    Object.defineProperty(hero.vo, "mainAtt", { value: (main + 1) % 3 });
}

/**
 * Builds a hit worth the attacker's present attack. In case 147 it strikes near for 1000, and the
 * target, who carries 219 as well, loses 20 % of that, 200.
 */
function blow(attacker: BaseRole): HurtData {
    const hit = new HurtData(attacker);
    hit.value.setv(attacker.vo.curATK.v);
    return hit;
}

/**
 * Returns a prepare step that leaves the named units 50 health. Case 140 needs the room, since its
 * heal of 2000 could not show on a hero in full health; in 154 the weak owner brings 114 to his
 * side even without luck.
 */
const weak =
    (...names: Name[]) =>
    ({ units }: Field): void => {
        for (const name of names) units[name].vo.curHP.setv(50);
    };

/** Our hero deals 1000 damage and the skill's first parameter is 10 %, so that a full hit deals 100. */
const PARAM = [10, 20, 2, 3, 4, 5, 6];

// biome-ignore format: one skill a line
const CASES: HeroCase[] = [
    { id: 101, told: { target: "-25, -25, -25, -25", near: "-25, -25, -25, -25" } },
    { id: 102, told: { target: "-100", near: "-100" } },
    { id: 103, told: { target: "-100", near: "-100" }, see: ({ units }) => Math.round(units.target.x), seen: 800 },
    { id: 104, told: { target: "-100", near: "-100" } },
    { id: 105, told: { target: "-100", near: "-100", far: "-100" } },
    { id: 110, told: { target: "-100, 200 2s", near: "-1000000" } },
    { id: 110, unlucky: true, told: { target: "-100, 200 2s", near: "-100, 200 2s" } },
    { id: 111, main: WIT, told: { owner: "100 4s 3", hero: "100 4s 3", target: "201 4s 2, -100", near: "-100" } },
    { id: 113, main: POWER, told: { owner: "101 2s 20", target: "-100", near: "-100" } },
    { id: 114, told: { target: "-250, 202 3s 2", near: "-250, 202 3s 2", far: "-250, 202 3s 2" } },
    { id: 115, main: AGILITY, seconds: 6, told: { owner: "101 2s 20, 110 5s 3 4", target: "-100", near: "-100", far: "-100" } },
    { id: 116, told: { owner: "102 5s 4", hero: "102 5s 4", soldier: "102 5s 4", target: "-100, 203 3s 20 2", near: "-100" } },
    { id: 118, told: { owner: "103 3s 20 2", target: "-100", near: "-100" } },
    { id: 119, main: POWER, told: { owner: "101 3s 2", target: "-100, 204 20s RIGOR_STONE", near: "-100, 204 20s RIGOR_STONE" } },
    { id: 120, told: { owner: "111 4s 5 5", target: "-100", near: "-100, 206 2s 20" } },
    { id: 121, told: { target: "-100, 207 3s 2", near: "-100, 207 3s 2" } },
    { id: 122, main: AGILITY, told: { target: "-100, 213 20s, -200", near: "-100, 213 20s" } },
    { id: 122, main: POWER, told: { target: "-100, 213 20s", near: "-100, 213 20s" } },
    { id: 123, told: { owner: "104 2s 8 20", target: "-100", near: "-100" } },
    { id: 124, main: WIT, told: { target: "-34, -34, -34, 206 3s 2", near: "-34, -34, -34" } },
    { id: 125, main: WIT, told: { owner: "105 4s 3", target: "-100, 208 2s 20", near: "-100, 208 2s 20" } },
    { id: 126, param: [10, 1, 2, 3], prepare: ({ units }) => { units.near.bool.attackable = false; }, told: { owner: "106 3s 2", hero: "106 3s 2", target: "-100" }, see: ({ units }) => [units.near.camp, units.far.camp], seen: [0, 1] },
    { id: 127, told: { owner: "107 3s 2", target: "-100, 204 20s RIGOR_STUN", near: "-100, 204 20s RIGOR_STUN" } },
    { id: 128, seconds: 1.9, told: { target: "-100, 206 3s 2, 210 2s", near: "-100, 206 3s 2, 210 2s" } },
    { id: 130, told: { owner: "105 2s 20", target: "-50, -50", near: "-50, -50" }, see: ({ units }) => Math.round(units.owner.x), seen: 700 },
    { id: 131, told: { target: "-100, 209 20s", near: "-100, 209 20s, 212 3s 2" }, see: ({ units }) => Math.round(units.target.x), seen: 770 },
    { id: 132, main: AGILITY, told: { owner: "108 2s 3", target: "-100, 204 20s RIGOR_ICE, 211 5s", near: "-100, 204 20s RIGOR_ICE", far: "-100, 204 20s RIGOR_ICE" } },
    { id: 133, main: WIT, told: { target: "-100, -200", near: "-100" } },
    { id: 134, told: { owner: "112 2s 20000", soldier: "105 4s 3", target: "-100", near: "-100" } },
    { id: 135, main: POWER, seconds: 7, told: { target: "-100, 218 2s 20, 212 5s 4", near: "-100, 218 2s 20", far: "-100, 218 2s 20" } },
    { id: 137, main: AGILITY, told: { target: "-100, 201 4s 2, 212 4s 3", near: "-100" } },
    { id: 138, told: { soldier: "109 3s 20 2", target: "-100", near: "-100" } },
    { id: 139, told: { target: "-100, 215 2s", near: "-100, 215 2s" } },
    { id: 141, main: POWER, told: { target: "-200", near: "204 1s RIGOR_STUN, -105" } },
    { id: 141, main: WIT, told: { target: "-100", near: "204 1s RIGOR_STUN, -105" } },
    { id: 142, told: { soldier: "100 4s 3", target: "-100, 216 2s 20", near: "-100, 216 2s 20" } },
    { id: 143, told: { owner: "113 2s 20", hero: "113 2s 20", target: "-100", near: "-100" } },
    { id: 144, main: WIT, told: { owner: "101 2s 20", target: "-100", near: "-100" } },
    { id: 144, main: POWER, prepare: ({ units }) => { units.owner.vo.curCritMag.v = 100; }, told: { target: "-200, 204 1s RIGOR_STUN", near: "-200, 204 1s RIGOR_STUN" } },
    { id: 145, param: [10, 20, 2, 3, 0.5], told: { target: "-100, 217 0.5s 20 3, -20", near: "-100, 217 0.5s 20 3, -20", far: "-100, 217 0.5s 20 3, -20" } },
    { id: 146, seconds: 5, told: { soldier: "108 2s 20", target: "-20, -20, -20, -20, -20", near: "-20, -20, -20, -20, -20" } },
    { id: 148, main: WIT, told: { owner: "108 3s 2", target: "-100, 209 20s", near: "-100, 209 20s" } },
    { id: 149, main: AGILITY, told: { owner: "108 3s 2", target: "-100", near: "-100, -20000" } },
    { id: 150, main: AGILITY, told: { target: "-100, 206 2s 20", near: "-100" }, see: ({ units }) => [units.target.x > 1000, units.near.x - units.target.x], seen: [true, 20] },
    { id: 151, main: POWER, told: { owner: "108 2s 20", target: "-100", near: "-100" } },
    { id: 152, main: POWER, told: { target: "-100, 201 2s 20", near: "-100" } },
    { id: 152, main: WIT, prepare: ({ units }) => { units.near.bool.isCall = true; }, told: { target: "-100", near: "-200000" } },
    { id: 153, main: AGILITY, prepare: ({ units }) => units.target.buff.add(new BuffData(Buff.ATTACK, 9, [10])), told: { owner: "105 3s 2", target: "-100", near: "-100" }, see: ({ units }) => units.target.buff.hasGood, seen: false },
    { id: 154, told: { target: "-100, -200", near: "-100", far: "-100" } },
    { id: 154, prepare: weak("owner"), unlucky: true, told: { owner: "114 3s", hero: "114 3s", soldier: "114 3s", target: "-100", near: "-100", far: "-100" } },
    { id: 155, told: { owner: "115 2s 20", hero: "115 2s 20", target: "-100", near: "-100", far: "-100" }, see: () => ManaManager.instance.getData(1).manaPer, seen: 0.96 },
    { id: 156, told: { owner: "116 2s 20", target: "-100", near: "-100", far: "-100" } },
    { id: 158, prepare: ({ units }) => units.soldier.vo.curHP.setv(99_000), told: { owner: "+1", soldier: "+100" } },
    { id: 160, prepare: ({ units }) => units.hero.setLocation(690, 250), told: { owner: "+10", hero: "+10", target: "-100, 220 4s 3", near: "-100, 220 4s 3" } },
    { id: 161, main: POWER, told: { target: "-100, 204 1s RIGOR_PALSY, 206 3s 2", near: "-100, 204 1s RIGOR_PALSY" } },
    { id: 162, main: WIT, told: { target: "-34, 212 2s 20, -34, 212 2s 20, -34, 212 2s 20", near: "-34, -34, -34" } },
    { id: 163, main: POWER, told: { owner: "105 2s 20", target: "-100", near: "-100" } },
    { id: 164, told: { target: "-100, 204 20s RIGOR_STUN, 206 4s 3", near: "-100, 204 20s RIGOR_STUN, 206 4s 3" } },
    { id: 165, told: { target: "-34, -34, -34", near: "-34, 201 2s 20, -34, -34" } },
    { id: 166, told: { target: "-100, 222 3s 20 2", near: "-100, 222 3s 20 2" } },
    { id: 167, told: { target: "-34, -34, -34, 207 5s 20", near: "-34, -34, -34, 207 5s 20" } },
    { id: 701, told: { target: "-100, 209 2s", near: "-100, 209 2s" } },
    { id: 702, told: { target: "-100", near: "-100" } },
];

/** At the end the effect is gone too. */
function check({ main = POWER, ...one }: HeroCase): void {
    // The order of the spreads matters. A case's own param replaces PARAM, whereas prepare and
    // check stand after the case, so they wrap its functions and are not replaced by them.
    checkRelease(game, {
        param: PARAM,
        ...one,
        prepare(field) {
            // The attributes come first, so a case's own preparation starts from them and has the
            // last word on the units.
            setMain(field, main);
            one.prepare?.(field);
        },
        check(field, skill) {
            // The case's own step has to run first, since it may let more time pass. Case 139
            // stops after 0.5 s, and its step adds four seconds before the skill must be gone.
            one.check?.(field, skill);
            expect(SkillManager.instance.isExist(skill.camp, one.id)).toBe(false);
        },
    });
}

// The expected record in the title tells cases of the same skill apart, such as the two of 110.
test.each(CASES)("skill $id: $told", check);

/** Summoned units would go on fighting: they are checked early, and again when they should have disappeared. */
// biome-ignore format: one skill a line
test.each<{ id: number; how?: Release; seconds: number; came: unknown[][]; gone?: number }>([
    { id: 112, how: { param: [2, 2] }, seconds: 0.1, came: [[0, 127], [0, 127]] },
    { id: 112, how: { param: [1, 1], owner: "target" }, seconds: 0.1, came: [[0, 106]] },
    { id: 117, seconds: 1.3, came: [[0, 130, 2000, 200], [0, 130, 2000, 200], [0, 130, 2000, 200]], gone: 4 },
    { id: 129, seconds: 0.3, came: [[0, 601, 5000, 40]], gone: 8 },
    { id: 159, how: { param: [10, 2, 0, 3, 4, 5, 1] }, seconds: 0.3, came: [[0, 601, 5000, 40], [0, 601, 5000, 40]], gone: 2 },
])("skill $id calls $came", ({ id, how, seconds, came, gone }) => {
    release(game, id, {
        param: PARAM,
        ...how,
        seconds,
        check(field) {
            // For 112 just camp and id are compared. Other rows add maximum health and attack, as
            // in 0, 130, 2000, 200 for 117.
            const health = id === 112 ? () => [] : ({ vo }: BaseRole) => [vo.maxHP.v, vo.curATK.v];
            expect(others(field).map(unit => [unit.camp, unit.vo.baseInfo.id, ...health(unit)])).toEqual(came);
            // Rows without gone say nothing about when their units disappear, so they end here.
            if (!gone) return;
            // The time counts on from the first look: the units of 117 are seen at 1.3 s and must
            // be gone at 5.3 s.
            field.run(gone);
            expect(others(field)).toEqual([]);
        },
    });
});

/** Moves one soldier to the edge of the area and another one just outside. */
function meet({ units: { near, far } }: Field): void {
    // Case 136 needs this distance. The first blow does not reach far, yet when the poisoned units
    // die he stands close enough to catch 214 for 1 s and lose 1 health.
    near.setLocation(860, 250);
    far.setLocation(900, 250);
}

/**
 * Returns a step that deals each named unit ten times its 100000 health. The hurt goes into the
 * record too, which is why the expected texts of such cases contain -1000000.
 */
const kill =
    (...names: Name[]) =>
    (field: Field): void => {
        for (const name of names) field.units[name].setDirectHurt(1e6);
    };

/** Does something after the release and records its effects, too. */
const later =
    (act: (field: Field) => void) =>
    (field: Field): void => {
        act(field);
        // Four seconds let the consequences show, such as the heal in 140, and let the skill end
        // before check asks for it.
        field.run(4);
    };

// biome-ignore format: one skill a line
test.each<HeroCase & { what: string }>([
    { what: "a shadow comes too late for the dead", id: 139, seconds: 0.5, check: later(kill("near")), told: { target: "-100, 215 2s", near: "-1000000" } },
    { what: "poison passes on when it kills", id: 136, seconds: 1, prepare: meet, check: later(kill("near", "target")), told: { target: "-100, 214 2s 1, -1000000", near: "-100, 214 2s 1, -1000000", far: "214 1s 1, -1" } },
    { what: "who dies marked heals the hero", id: 140, prepare: weak("owner"), seconds: 1, check: later(kill("target")), told: { owner: "+2000", target: "-100, -1000000", near: "-100" } },
    { what: "the mark wears off", id: 140, param: [10, 1, 2], prepare: weak("owner"), seconds: 2, check: later(kill("target")), told: { target: "-100, -1000000", near: "-100" } },
    { what: "a volley that kills stuns those beside", id: 146, prepare: ({ units }) => units.near.vo.curHP.setv(15), told: { soldier: "108 2s 20", target: "-20, 204 1s RIGOR_STUN, -21, -21, -20, -20", near: "-20" } },
    { what: "what hurts one hurts all", id: 147, seconds: 1, check: later(({ units }) => units.near.setHurt(blow(units.owner))), told: { hero: "101 4s 3", target: expect.stringMatching(/^-100, 219 2s 20 .*, -200$/), near: expect.stringMatching(/^-100, 219 2s 20 .*, -1000$/) } },
    { what: "a ghost strikes with the hero and washes his friends", id: 157, seconds: 1, prepare: ({ units }) => units.soldier.buff.add(new BuffData(Buff.ATTACK_CUT, 9, [10])), check: later(field => field.strike(field.units.owner, field.units.target)), told: { target: "-100, 201 2s 20, -1000, -50", near: "-100, 201 2s 20", far: "-100, 201 2s 20" } },
    { what: "the fourth raid feeds the hero", id: 163, row: { cooldown: 0, mana: 0 }, times: 4, prepare: ({ units }) => units.owner.vo.curHP.setv(1000), told: { owner: "105 2s 20, 105 2s 20, 105 2s 20, 105 2s 20, +30", target: "-100, -100, -100, -100", near: "-100, -100, -100, -100" } },
    { what: "a camp charges once at a time", id: 130, row: { cooldown: 0, mana: 0 }, times: 2, told: { owner: "105 2s 20", target: "-50, -50", near: "-50, -50" } },
    { what: "a mark lets go of the dead", id: 702, seconds: 0.1, check: later(kill("near")), told: { target: "-100", near: "-1000000" } },
])("skill $id: $what", check);

test("when whom he fights changes sides, those beside him are still hit", () => {
    release(game, 126, {
        param: PARAM,
        row: { range_type: 3 },
        seconds: 0.55,
        prepare({ units }) {
            // He fights near, the very unit that the skill takes over, so the centre of the blow
            // changes sides during the release.
            units.owner.curTarget = units.near;
        },
        check({ units: { near, target } }) {
            // Near now belongs to camp 0, and the target beside him has still lost exactly one
            // full hit, 10 % of 1000.
            expect([near.camp, 100_000 - target.vo.curHP.v]).toEqual([0, 100]);
        },
    });
});

test("the moon bites ten times, whoever is there", () => {
    // With near and far dead from the start, the target is the one named enemy left, so his lost
    // health counts the bites.
    release(game, 703, {
        param: PARAM,
        seconds: 0.9,
        prepare: kill("near", "far"),
        check(field) {
            const { target, soldier } = field.units;
            // One bite takes 100, so a loss of 400 means four bites.
            const bites = () => (100_000 - target.vo.curHP.v) / 100;
            expect(bites()).toBe(4);
            // Now the target stands on the hero's side, and for two seconds there is nobody to
            // bite.
            target.camp = 0;
            field.run(2);
            // The hero's own soldier becomes the enemy and has to take the bites that are left.
            soldier.camp = 1;
            field.run(4);
            // The target stays at 4 bites and the soldier has lost 600, which makes 4 + 6 = 10.
            // The empty two seconds have therefore used up none of them.
            expect([bites(), soldier.vo.curHP.v]).toEqual([4, 100_000 - 600]);
            expect(SkillManager.instance.isExist(0, 703)).toBe(false);
        },
    });
});

test("whenever its hero falls, a skill comes to its end", () => {
    // The set drops repeated ids, since several skills have more than one case, and adds skills
    // that appear only in the other tables, such as 129 and 140. The owner dies right at the
    // start, after 0.5 s or after 1.5 s, to catch a skill in different stages.
    for (const id of new Set([129, 139, 140, 146, 147, 157, ...CASES.map(({ id }) => id)]))
        for (const seconds of [0, 0.5, 1.5])
            release(game, id, {
                param: PARAM,
                seconds,
                prepare({ units }) {
                    for (const unit of Object.values(units)) unit.bool.attackable = false;
                },
                check(field) {
                    kill("owner")(field);
                    // Eight seconds are the time a skill has to clear up after the death of its
                    // owner.
                    field.run(8);
                    // The skill must be gone from the manager, and the record must have no entry
                    // under left. The id is included so that a failure names the skill.
                    expect([id, SkillManager.instance.isExist(0, id), field.told.left]).toEqual([id, false, undefined]);
                },
            });
});
