/*
 * Follows skills from the choice of class through payment, targeting and strikes to the rest
 * afterwards. Most tests put units on a fresh ground, teach one of them a row and execute it; time
 * passes only when the test runs the ground, so the moments between release and hit can be checked
 * one by one. Effects on their way are held by the shared SkillManager, while the knock-back and
 * the flight are tried on objects built by hand.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { SkillManager } from "../../src/battle/manager/SkillManager";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { RoleEvent } from "../../src/battle/role/RoleEvent";
import { SkillManaType } from "../../src/battle/role/SkillManaType";
import { EventManager } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import { snum } from "../../src/core/snum";
import { ActiveSkill } from "../../src/skill/ActiveSkill";
import { ASkill } from "../../src/skill/ASkill";
import { GrailActiveSkill } from "../../src/skill/GrailActiveSkill";
import { OddActiveSkill } from "../../src/skill/OddActiveSkill";
import { PetActiveSkill } from "../../src/skill/PetActiveSkill";
import { SeizeSkill } from "../../src/skill/SeizeSkill";
import { Skill_Hurt_Obj } from "../../src/skill/Skill_Hurt_Obj";
import { Skill_Move_Seq } from "../../src/skill/Skill_Move_Seq";
import { SkillFactory } from "../../src/skill/SkillFactory";
import { EffectManager } from "../../src/ui/effects/EffectManager";
import { type Ground, openGround, skillRow } from "../worlds/ground";

let ground: Ground;
beforeEach(async () => {
    ground = await openGround();
});
afterEach(() => ground.close());

const STRIKE = { range_type: 4, unit: "0&1&2", hurt_list: "0&0&0&0", param_list: "150" };

test("a hit is worth attack, percentage, crit and skill bonus", () => {
    const owner = ground.add(0, 600, 200, { atk: 200, critMag: 100, beiMag: 1.5 });
    owner.vo.skillPer.v = 20;
    const skill = ground.teach(owner, { id: 109, ...STRIKE });
    // 150 percent of 200 attack is 300, and the skill bonus of 20 percent makes it 360.
    expect(skill.getHurtValue()).toBe(360);
    // A crit counts only after it has been drawn here; with a chance of 100 it is certain, and the
    // factor 1.5 turns 360 into 540.
    skill.countCrit();
    expect(skill.getHurtValue()).toBe(540);
});

test("the own mana must reach the cost, and is paid; the skill then rests", () => {
    const owner = ground.add(0, 600, 200);
    const skill = ground.teach(owner, { id: 109, mana: 30, cooldown: 2 });
    owner.skill.manaType = SkillManaType.SELF;
    const released = vi.fn();
    owner.on(RoleEvent.DISPATCH_ACTIVE, released);
    owner.skill.changeMana(29);
    skill.execute();
    // One more makes 30, which is enough only if the refused attempt at 29 took nothing.
    owner.skill.changeMana(1);
    skill.execute();
    expect([released.mock.calls.length, owner.skill.curMana, skill.isCooldown]).toEqual([1, 0, true]);
    // With the mana back, only the cooldown of 2 seconds stands in the way: refused after 1.9,
    // released after 2.1.
    owner.skill.changeMana(30);
    ground.run(1.9);
    skill.execute();
    expect(released).toHaveBeenCalledTimes(1);
    ground.run(0.2);
    skill.execute();
    expect(released).toHaveBeenCalledTimes(2);
});

test.each([
    { range: "its target", range_type: 0, hit: ["near"] },
    { range: "an aimed place", range_type: 1, hit: ["far"] },
    { range: "around itself", range_type: 2, hit: ["near"] },
    { range: "around its target", range_type: 3, hit: ["near", "next"] },
    { range: "everywhere", range_type: 4, hit: ["near", "next", "far"] },
])("reaches $range", ({ range_type, hit }) => {
    const owner = ground.add(0, 600, 200);
    // Seen from the owner, near is 100 away and next 210. A range of 240 around itself still
    // misses next, while around near it takes in next at 110: the range is not the reach to each
    // side.
    const foes = { near: ground.add(1, 700, 200), next: ground.add(1, 810, 200), far: ground.add(1, 1200, 200) };
    owner.curTarget = foes.near;
    const skill = ground.teach(owner, { id: 109, range: 240, unit: "0", range_type });
    // The aim is passed for all types, but only type 1 may follow it. The order of the targets is
    // compared too.
    expect(skill.collectTarget({ x: 1200, y: 200 })).toEqual(hit.map(name => foes[name as keyof typeof foes]));
});

test("an effect with four marked frames strikes four times with a quarter each, with or without its clip", () => {
    const owner = ground.add(0, 600, 200, { atk: 200 });
    const target = ground.add(1, 900, 200, { hp: 10_000 });
    const skill = ground.teach(owner, { id: 101, ...STRIKE });
    const losses: number[] = [];
    target.on(RoleEvent.UPDATE_HP, delta => losses.push(delta!));
    skill.execute();
    ground.run(0.12);
    expect(losses).toEqual([]);
    // Attack drops to 1 while the effect is under way. The losses stay at 75, a quarter of 150
    // percent of 200, so the damage is fixed at the release.
    owner.vo.curATK.v = 1;
    ground.run(1);
    expect(losses).toEqual([-75, -75, -75, -75]);
    expect(SkillManager.instance.isExist(0, 101)).toBe(false);
});

test("who is thrown back stays on the field", () => {
    const push = (unit: BaseRole): number => {
        const object = new Skill_Hurt_Obj();
        object.initilize(1 - unit.camp, ground.teach(ground.add(1 - unit.camp, 1000, 300), { id: 109, ...STRIKE }));
        object.hitback = 40;
        object.countHurt();
        ground.run(0.6);
        return Math.round(unit.x);
    };
    // Camp 0 is thrown to the left and camp 1 to the right, by 40 each; from 1720 that would be
    // 1760, but the unit stops at 1735. Each push returns its number before the next unit is
    // added, so later hits cannot change it.
    expect([push(ground.add(0, 800, 200)), push(ground.add(1, 900, 200)), push(ground.add(1, 1720, 200))]).toEqual([760, 940, 1735]);
});

test("a flight arrives within its last step, counted from the first", () => {
    const flight = new Skill_Move_Seq();
    flight.show(null, 500, 200, BattleManager.instance.layer.front);
    const arrived = vi.fn();
    flight.setFunc(arrived, null);
    flight.setPos(595, 200, 10);
    // Starts at 2 because setPos counts as the first step. Of the 95 to go, 15 are left after
    // eight steps; the ninth leaves 5, less than one step, and that counts as arrived.
    for (let step = 2; step <= 8; step++) flight.update();
    expect(arrived).not.toHaveBeenCalled();
    flight.update();
    expect([arrived.mock.calls.length, flight.kill]).toEqual([1, true]);
});

test("a released hero skill is told in order, for the player's side only", () => {
    const told: string[] = [];
    const listen = (): void => void told.push("game");
    EventManager.addListener(EventName.RELEASE_HERO_SKILL, listen, null);
    for (const camp of [0, 1]) {
        const owner = ground.add(camp, 600, 200);
        // Also proves that the effect is already registered with SkillManager when the unit's
        // listeners hear of the release.
        owner.on(RoleEvent.DISPATCH_ACTIVE, () => told.push(SkillManager.instance.isExist(camp, 101) ? "unit" : "too early"));
        ground.teach(owner, { id: 101, ...STRIKE }).execute();
    }
    EventManager.removeListener(EventName.RELEASE_HERO_SKILL, listen, null);
    expect(told).toEqual(["unit", "game", "unit"]);
});

test.each([
    { id: 230, during: 3, kind: OddActiveSkill },
    { id: 424, during: 3, kind: GrailActiveSkill },
    { id: 905, during: 0, kind: PetActiveSkill },
    { id: 150, during: 0, kind: ActiveSkill },
    { id: 150, during: 3, kind: ASkill },
    { id: 608, during: 3, kind: SeizeSkill },
])("row $id of moment $during is a $kind.name", ({ id, during, kind }) => {
    // Compares the exact class, as an instance check would accept a subclass too. Row 150 shows
    // that the moment alone can change the class.
    expect(SkillFactory.newSkill(skillRow({ id, during })).constructor).toBe(kind);
});

test("a trick of the lord rests between uses and is spent after the last", () => {
    const skill = SkillFactory.newTalentSkill(skillRow({ id: 399, cooldown: 1, range_type: 4 }));
    const said = vi.spyOn(EffectManager, "addPopLang").mockReturnValue();
    skill.initilize(1, 0, null);
    // The second argument is the number of uses, here 2.
    skill.initTalent({ baseInfo: { funcArg: [new snum(301), new snum(2)] } } as never);
    skill.execute([0, 0]);
    skill.execute([0, 0]);
    // The second execute fell into the rest and cost no use, so one is left.
    expect([skill.cur.v, skill.isCooldown]).toEqual([1, true]);
    for (let i = 0; i < 70; i++) {
        ground.run(16);
        skill.update();
    }
    skill.execute([0, 0]);
    // After the last use there is no further rest.
    expect([skill.cur.v, skill.isCooldown]).toEqual([0, false]);
    skill.execute([0, 0]);
    // One message in all: the attempt during the rest was refused silently, only the one without
    // uses left is told to the player.
    expect(said.mock.calls).toEqual([[316]]);
    said.mockRestore();
});
