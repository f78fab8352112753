/*
 * Checks at which moments a unit's skills run and where the mana of a blow goes. The four skill
 * rows differ in `id` and `during` alone, and the factory is replaced so that it hands out skills
 * which write "id:level" to a static list. The tests then drive the unit's skill part by hand,
 * through create, dispatchActive and execute, and compare that list.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ConstRole } from "../../src/battle/ConstRole";
import { ManaManager } from "../../src/battle/manager/ManaManager";
import { SkillManaType } from "../../src/battle/role/SkillManaType";
import type { SkillInforVORow } from "../../src/config/hero/SkillInforVO";
import { ASkill } from "../../src/skill/ASkill";
import { BuffEffect } from "../../src/skill/buff/BuffEffect";
import { SkillFactory } from "../../src/skill/SkillFactory";
import { type Arena, openArena } from "../worlds/arena";

/** Records its executions. */
class TellingSkill extends ASkill {
    /**
     * Static because the tests never hold the instances that the factory makes; beforeEach empties
     * it, or entries would pass from test to test.
     */
    static said: string[] = [];

    override execute(): void {
        TellingSkill.said.push(`${this.baseInfo.id}:${this.level}`);
    }
}

let arena: Arena;
beforeEach(async () => {
    // The two groups in param_list give two levels, so a skill created at level 5 reports level 2.
    const skill = (id: number, during: number): SkillInforVORow => ({ id, during, name: "", des: "", param_list: "1;2" });
    arena = await openArena({ skill: [skill(9001, 0), skill(9002, 1), skill(9003, 2), skill(9004, 6)] });
    TellingSkill.said = [];
    vi.spyOn(SkillFactory, "newSkill").mockImplementation(info => new TellingSkill(info));
});
afterEach(() => {
    vi.restoreAllMocks();
    arena.game.close();
});

test("skills act at their moments, at most at their highest level", () => {
    const unit = arena.add(0, 1, 600, 200);
    for (const id of [9001, 9002, 9003, 9004]) unit.skill.create(id, 5);
    // Creating 9002 already runs it. splice(0) empties the list while reading it, so the next
    // check sees new entries alone.
    expect(TellingSkill.said.splice(0)).toEqual(["9002:2"]);
    unit.skill.dispatchActive();
    unit.skill.execute(ConstRole.DURING_ATK_FRONT);
    expect(TellingSkill.said.splice(0)).toEqual(["9001:2", "9003:2"]);
    unit.buff.effects.push(BuffEffect.NO_PASSIVE);
    unit.skill.execute(ConstRole.DURING_ATK_FRONT);
    unit.skill.dispatchActive();
    // NO_PASSIVE holds back 9003, which runs at DURING_ATK_FRONT, but not 9001, which comes
    // through dispatchActive.
    expect(TellingSkill.said.splice(0)).toEqual(["9001:2"]);
    unit.buff.effects.length = 0;
    unit.isDead = true;
    unit.skill.execute(ConstRole.DURING_ATK_FRONT);
    unit.skill.execute(ConstRole.DURING_DEAD);
    // A dead unit ignores DURING_ATK_FRONT, yet its skill for DURING_DEAD still runs.
    expect(TellingSkill.said).toEqual(["9004:2"]);
});

test.each([
    { manaType: SkillManaType.SHARE, pool: 10, own: 0 },
    { manaType: SkillManaType.SELF, pool: 0, own: 10 },
    { manaType: SkillManaType.NONE, pool: 0, own: 0 },
])("a blow's mana goes to $manaType", ({ manaType, pool, own }) => {
    const unit = arena.add(0, 1, 600, 200, { mana: 10 });
    unit.skill.manaType = manaType;
    unit.skill.collectMana();
    expect([ManaManager.instance.getData(0).curMP.v, unit.skill.curMana]).toEqual([pool, own]);
});
