/*
 * Checks when and where a chosen skill is released, either at once or after the player has aimed
 * with a finger. Before each test a world is opened, the three managers are set up, side 0 gets
 * full mana and an idle hero is put on the field. `newSkill` replaces the execution with a
 * recorder, so the tests compare the aims that SkillPutManager passes on. For aimed skills, start
 * comes first and pointer events on the stage follow.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { ConstRole } from "../../src/battle/ConstRole";
import { ManaManager } from "../../src/battle/manager/ManaManager";
import { SkillManager } from "../../src/battle/manager/SkillManager";
import { SkillPutManager } from "../../src/battle/manager/SkillPutManager";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { SkillInforVO, type SkillInforVORow } from "../../src/config/hero/SkillInforVO";
import { EventManager } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import { ASkill } from "../../src/skill/ASkill";
import { touch } from "../touch";
import type { Arena } from "../worlds/arena";
import { openWorld, put } from "../worlds/battle";

let arena: Arena;
let hero: BaseRole;
beforeEach(async () => {
    arena = await openWorld();
    // The managers are singletons, so they are set up again for each test, and before setFull,
    // which needs the mana manager ready.
    for (const manager of [ManaManager, SkillManager, SkillPutManager]) manager.instance.initilize();
    ManaManager.instance.setFull(0);
    hero = put(0, 101, 600, 200);
    hero.changeStatus(ConstRole.AI_IDLE);
});
afterEach(() => {
    SkillPutManager.instance.clean();
    arena.game.close();
});

/** A hero's skill that only records where it was released. */
function newSkill(row: Partial<SkillInforVORow>): { skill: ASkill; released: unknown[] } {
    const skill = new ASkill(new SkillInforVO({ id: 150, name: "", des: "", param_list: "1", range: 100, range_type: 2, ...row }));
    // A skill labelled 3 gets no owner; others belong to the hero, whose death, stun or missing
    // target can then stop them.
    skill.initilize(1, 0, skill.baseInfo.label === 3 ? null : hero);
    const released: unknown[] = [];
    // Replaced on this one instance, so the checks that come before a release stay real. `void`
    // drops the new length that push returns.
    skill.execute = aim => void released.push(aim);
    return { skill, released };
}

// `spoil` is a function because the table is built while the file loads, before beforeEach has put
// up a hero.
test.each<{ case: string; row?: Partial<SkillInforVORow>; spoil?: () => void; goes: boolean }>([
    { case: "at once, around its owner", goes: true },
    { case: "not without mana", row: { mana: 2000 }, goes: false },
    { case: "not from the dead", spoil: () => hero.setDirectHurt(5000), goes: false },
    { case: "not from the stunned", spoil: () => vi.spyOn(hero.buff, "hasEffect").mockReturnValue(true), goes: false },
    { case: "not at a target that is not there", row: { range_type: 0 }, goes: false },
    { case: "at a target", row: { range_type: 0 }, spoil: () => Object.assign(hero, { curTarget: put(1, 1, 640, 200) }), goes: true },
])("a hero's skill is released $case", ({ row = {}, spoil, goes }) => {
    const { skill, released } = newSkill(row);
    spoil?.();
    SkillPutManager.instance.start({ x: 0, y: 0 }, skill);
    // Comparing the whole list also catches a skill that is released twice.
    expect(released).toEqual(goes ? [[0, 0]] : []);
});

test("an aimed skill goes where the finger is lifted on the field, and only there", () => {
    const { skill, released } = newSkill({ range_type: 1, release: 1 });
    // The layer is moved by -300, so a finger at screen x 500 points at 500 + 300 = 800 on the
    // field, while y stays 250.
    BattleManager.instance.layer.setPos(-300);
    for (const [x, y] of [
        [500, 520],
        [500, 250],
    ]) {
        // Both rounds start the skill anew. The first lift, at height 520, is off the field and
        // must add nothing to the list.
        SkillPutManager.instance.start({ x: 400, y: 500 }, skill);
        touch(arena.game.stage, "pointerdown", 400, 500);
        touch(arena.game.stage, "pointermove", x, y);
        touch(arena.game.stage, "pointerup", x, y);
    }
    expect(released).toEqual([[800, 250]]);
});

// The x of the aim is held within the field: 40 comes out as 370, and 950 with the layer at -960
// points at 1910 but comes out as 1735. Lifting at height 480 releases nothing.
test.each([
    { where: "left of the field", at: [40, 250], aim: [[370, 250]] },
    { where: "right of it", at: [950, 250], aim: [[1735, 250]], scroll: -960 },
    { where: "back on the buttons", at: [400, 480], aim: [] },
])("a lane is aimed by its height alone: a finger lifted $where", ({ at: [x, y], aim, scroll = 0 }) => {
    const { skill, released } = newSkill({ range_type: 1, release: 2, unit: "0", hurt_list: "0&0&0&0" });
    // One enemy stands at the lane's height of 250 and far to the right, the other at 400 and so
    // beside the lane.
    const [inside, beside] = [put(1, 1, 1700, 250), put(1, 1, 400, 400)];
    BattleManager.instance.layer.setPos(scroll);
    SkillPutManager.instance.start({ x: 400, y: 500 }, skill);
    // The finger first goes to height 250 in each case, so the marks can be checked even where it
    // is later lifted on the buttons.
    touch(arena.game.stage, "pointermove", x, 250);
    // The enemy at x 1700 is marked however far the finger is from it, because the lane is chosen
    // by height.
    expect([inside, beside].map(({ view }) => view.selectTip.visible)).toEqual([true, false]);
    touch(arena.game.stage, "pointermove", x, y);
    touch(arena.game.stage, "pointerup", x, y);
    expect(released).toEqual(aim);
});

test("only the lord's talents are told of", () => {
    let told = 0;
    EventManager.addListener(EventName.RELEASE_LORD_SKILL, () => told++);
    // Both skills are started in the same way and differ by id alone, yet one event in total is
    // expected.
    for (const id of [150, 301]) SkillPutManager.instance.start({ x: 0, y: 0 }, newSkill({ id }).skill);
    expect(told).toBe(1);
});
