/*
 * Sets up a battle field on which single skills can be tried: `openGround` opens an arena, loads
 * the skill and buff classes and ties the skill manager to the frame loop, and `Ground` then adds
 * idle units, teaches them skills and lets time pass. The skill manager is shared by the whole
 * process, so each ground has to be closed before the next one opens.
 */
import { theme } from "../../content/gather";
import { buff } from "../../content/tables/battle/buffs";
import { lang } from "../../content/texts/battle/battle";
import { ConstRole } from "../../src/battle/ConstRole";
import { BuffFactory } from "../../src/battle/factory/BuffFactory";
import { SkillManager } from "../../src/battle/manager/SkillManager";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { SkillInforVO, type SkillInforVORow } from "../../src/config/hero/SkillInforVO";
import { GameCore } from "../../src/core/GameCore";
import { Theme } from "../../src/engine/Theme";
import type { ASkill } from "../../src/skill/ASkill";
import { SkillFactory } from "../../src/skill/SkillFactory";
import { type Arena, openArena } from "./arena";

/** Rows of the game's own buffs; skills are made for each test. */
const row = (more: Partial<SkillInforVORow> & { id: number }): SkillInforVORow => ({ name: "技", des: "", param_list: "0", ...more });

/** The empty field of the battle tests, on which skills live too. */
export class Ground {
    constructor(readonly arena: Arena) {}

    /** Gives a unit a skill made of this row. */
    teach<T extends ASkill = ASkill>(unit: BaseRole, more: Partial<SkillInforVORow> & { id: number }, level = 1): T {
        unit.skill.create(new SkillInforVO(row(more)), level);
        // Reads the new skill back as the last of the list, which relies on `create` appending it
        // there.
        return unit.skill.list.at(-1) as T;
    }

    /** Adds a unit that neither moves nor attacks. */
    add(camp: number, x: number, y: number, stats: Parameters<Arena["add"]>[4] = {}, role = 1): BaseRole {
        const unit = this.arena.add(camp, role, x, y, stats);
        unit.changeStatus(ConstRole.AI_IDLE);
        return unit;
    }

    run(seconds: number): void {
        this.arena.run(seconds);
    }

    close(): void {
        // Cleaned while the game still exists, as the manager outlives this ground.
        SkillManager.instance.clean();
        this.arena.game.close();
    }
}

export const skillRow = (more: Partial<SkillInforVORow> & { id: number }): SkillInforVO => new SkillInforVO(row(more));

export async function openGround(): Promise<Ground> {
    const arena = await openArena({ buff, lang });
    Theme.initilize(await theme());
    await Promise.all([SkillFactory.load(), BuffFactory.load()]);
    SkillManager.instance.initilize();
    // Without this entry in the render loop, `run` would advance the arena but not call the
    // manager's `update`.
    GameCore.render.add({ update: () => SkillManager.instance.update() }, false);
    return new Ground(arena);
}
