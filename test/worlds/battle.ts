/*
 * Extends the arena with a player, skills and buffs, for tests that need real kinds of units.
 * openWorld prepares all of this, and put then sets units on the field through RoleFactory, where
 * Arena.add builds a plain BaseRole itself.
 */
import { ConstRole } from "../../src/battle/ConstRole";
import { BuffFactory } from "../../src/battle/factory/BuffFactory";
import { RoleFactory } from "../../src/battle/factory/RoleFactory";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { BattleRoleVO } from "../../src/battle/vo/BattleRoleVO";
import { ArgData } from "../../src/config/ArgData";
import type { RoleInforVORow } from "../../src/config/hero/RoleInforVO";
import type { Tables } from "../../src/config/Tables";
import { SkillFactory } from "../../src/skill/SkillFactory";
import { type Arena, openArena } from "./arena";
import { startModel, TABLES } from "./model";

const soldier = (id: number): RoleInforVORow => ({ id, name: `兵${id}`, skin_id: 1, icon_id: id });

/** The arena with a player and units of every kind; all look like the soldier 1, who strikes on the fifth frame of ten. */
export async function openWorld(tables: Partial<Tables> = {}): Promise<Arena> {
    // The arena comes first: it loads the clips that skins 1 and 3 need and starts the managers.
    // The tables for the units follow with startModel.
    const arena = await openArena();
    // All roles get skin 1 except 136, whose skin 3 reaches 200 and shoots bullet 1. A table
    // passed by the caller replaces the one here entirely.
    await startModel({
        fresh: false,
        tables: {
            role: [
                ...TABLES.role.map(row => ({ ...row, skin_id: 1 })),
                ...[1, 105, 109, 111, 131, 213, 222].map(soldier),
                { ...soldier(136), skin_id: 3 },
            ],
            role_skin: [
                { id: 1, range: 50, frame: 5, scale: 1, width: 40, height: 60 },
                { id: 3, range: 200, frame: 5, scale: 1, width: 40, height: 60, bullet_id: 1 },
            ],
            bullet: [{ id: 1, type: 1, speed: 3000 }],
            ...tables,
        },
    });
    await Promise.all([SkillFactory.load(), BuffFactory.load()]);
    return arena;
}

/** A unit as the factories make it, with this much health and attack. */
export function put(camp: number, id: number, x: number, y: number, [health = 1000, attack = 100] = []): BaseRole {
    // The fields follow the order of STATS in the arena, without mana at the end. An empty list
    // gives 1000 health and 100 attack; [50] changes the health alone.
    const record = new ArgData([id, health, attack, 0, 0, 0, 2, 2, 0, 0, 0, 0, 100, 60].join("&"));
    return RoleFactory.createRole(camp, new BattleRoleVO(record), x, y, ConstRole.AI_STAND);
}
