/*
 * Teaches single skill rows to units on a small ground and checks health, life and events
 * afterwards. Rows 807, 813 and 814 work by themselves once taught, while the pets' attacks are
 * started with execute and then given game time for their effects. Every test opens and closes its
 * own ground, so units do not carry over.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { CampManager } from "../../src/battle/manager/CampManager";
import { RoleEvent } from "../../src/battle/role/RoleEvent";
import type { ActiveSkill } from "../../src/skill/ActiveSkill";
import { type Ground, openGround } from "../worlds/ground";

let ground: Ground;
beforeEach(async () => {
    ground = await openGround();
});
afterEach(() => ground.close());

const SURE = { unit: "0&1&2", hurt_list: "0&0&1&1" };

test("a pet feels blades less, and magic as before", () => {
    const pet = ground.add(0, 700, 200);
    ground.teach(pet, { id: 807, during: 4, param_list: "100&30" });
    // Health is read anew before each blow, so the second loss does not contain the first: 100 of
    // type 0 costs 70, 100 of type 1 the full 100.
    const losses = [0, 1].map(type => {
        const before = pet.vo.curHP.v;
        pet.countHurt(100, type, true);
        return before - pet.vo.curHP.v;
    });
    expect(losses).toEqual([70, 100]);
});

test("a pet gets up once, half healed", () => {
    const pet = ground.add(0, 700, 200);
    ground.teach(pet, { id: 814, during: 6, param_list: "100" });
    pet.setDirectHurt(5000);
    ground.run(1.2);
    expect([pet.isDead, pet.searchable, pet.vo.curHP.v]).toEqual([false, true, 500]);
    // The same blow again: the skill is spent, so the pet stays dead and has left the camp's list.
    pet.setDirectHurt(5000);
    ground.run(1.2);
    expect([pet.isDead, CampManager.instance.list.includes(pet)]).toEqual([true, false]);
});

test("a lucky pet's release comes twice, but not a third time", () => {
    const pet = ground.add(0, 700, 200);
    const foe = ground.add(1, 800, 200);
    pet.curTarget = foe;
    ground.teach(pet, { id: 813, during: 1, param_list: "100" });
    const told = vi.fn();
    pet.on(RoleEvent.DISPATCH_PET_ACTIVE, told);
    ground.teach(pet, { id: 901, range_type: 0, ...SURE, param_list: "100&100" }).execute();
    ground.run(2);
    // Two blows of 100 take the foe from 1000 to 800, yet the event came once: the repeat is not
    // told as another release.
    expect([told.mock.calls.length, foe.vo.curHP.v]).toEqual([1, 800]);
});

test("a hero that releases skills in the burning seal is burnt by them, until it goes out", () => {
    const [pet, inside, outside] = [ground.add(0, 700, 200), ground.add(1, 800, 200, {}, 4), ground.add(1, 1200, 200, {}, 4)];
    const magic = [inside, outside].map(hero => ground.teach<ActiveSkill>(hero, { id: 109, hurt_list: "1&0&1&0", param_list: "100" }));
    pet.curTarget = inside;
    ground.teach(pet, { id: 903, range_type: 3, range: 200, ...SURE, param_list: "100&10&50" }).execute();
    ground.run(1);
    for (const skill of magic) skill.execute();
    // The seal has range 200 around the target at 800, so the hero at 1200 releases the same skill
    // unharmed.
    expect([inside.vo.curHP.v, outside.vo.curHP.v]).toEqual([940, 1000]);
    // By now 5.2 seconds have passed since the pet's release, and the next skill costs nothing
    // more.
    ground.run(4.2);
    magic[0].execute();
    expect(inside.vo.curHP.v).toBe(940);
});

test.each([
    { id: 904, param: "100&100&50", mainAtt: 2, loss: 150 },
    { id: 905, param: "100&100&50", mainAtt: 1, loss: 150 },
    { id: 905, param: "100&100&50", mainAtt: 2, loss: 100 },
    { id: 906, param: "100&100&50&0&0", mainAtt: 0, loss: 153 },
    { id: 907, param: "100&100&100&2&0&0", mainAtt: 0, loss: 101 },
])("the blow of pet $id costs a hero of attribute $mainAtt $loss", ({ id, param, mainAtt, loss }) => {
    const pet = ground.add(0, 700, 200);
    const foe = ground.add(1, 800, 200, {}, 4);
    // Fixes the attribute on this vo alone, so that 905 meets attribute 1 (loss 150) and attribute
    // 2 (loss 100) with equal parameters.
    Object.defineProperty(foe.vo, "mainAtt", { value: mainAtt });
    pet.curTarget = foe;
    ground.teach(pet, { id, range_type: 0, ...SURE, param_list: param }).execute();
    ground.run(2);
    expect(1000 - foe.vo.curHP.v).toBe(loss);
});
