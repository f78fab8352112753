import type { RoleInforVORow } from "../../src/config/hero/RoleInforVO";
import type { SkinInforVORow } from "../../src/config/hero/SkinInforVO";
import { skinFacts } from "../art/figures/facts";
import { BULLETS, type BulletName, SHOT_SOUNDS } from "./bullets";
import { DEBRIS, type Debris } from "./debris";
import { CRIES, type Cry, type HitSound } from "./sounds";

export const MAIN = { power: 0, agility: 1, wit: 2 } as const;
export type Main = keyof typeof MAIN;

/** What a unit is and how it fights; its role, skin and portrait share the id. */
export interface Unit {
    id: number;
    name: string;
    des: string;
    main: Main;
    /** reach in pixels */
    range: number;
    /** None for melee units. */
    bullet?: BulletName;
    /** 0 soldier, 1 hero or boss, 2 building or a unit that is immune to special effects */
    type?: number;
    skill?: number;
    /** The role against which it is strong. */
    favour?: number;
    cry?: Cry;
    /** Its weapon is blunt, which changes the sound of its hits. */
    blunt?: boolean;
    debris?: Debris;
}

interface UnitRows {
    role: RoleInforVORow[];
    role_skin: SkinInforVORow[];
}

/** The role and skin rows of units. */
export const units = (list: Unit[]): UnitRows => rowsOf(list, 0);

/** The same for heroes and soldiers of the player, who obey battle orders. */
export const ownUnits = (list: Unit[]): UnitRows => rowsOf(list, 1);

const rowsOf = (list: Unit[], order: number): UnitRows => ({
    role: list.map(unit => roleOf(unit, order)),
    role_skin: list.map(unit => skinOf(unit.id, unit)),
});

function roleOf({ id, name, des, main, type = 0, skill = 0, favour = 0, cry = "man" }: Unit, order: number): RoleInforVORow {
    return {
        id,
        main: MAIN[main],
        skin_id: id,
        type,
        favour,
        skill_id: skill,
        icon_id: id,
        sex: cry === "man" ? 1 : 0,
        name,
        des,
        order,
    };
}

export function skinOf(id: number, { range, bullet, cry = "man", blunt, debris }: Omit<Unit, "id">): SkinInforVORow {
    const facts = skinFacts.get(id);
    if (!facts) throw new Error(`nobody draws the skin ${id}`);
    return {
        id,
        bullet_id: bullet ? BULLETS[bullet] : 0,
        range,
        frame: facts.frame,
        scale: 1,
        width: facts.width,
        height: facts.height,
        red: facts.red ? 1 : 0,
        hit_sound: bullet ? SHOT_SOUNDS[bullet] : meleeSound(cry, blunt),
        dead_sound: CRIES[cry],
        boom: debris ? [0, ...DEBRIS[debris]].join("&") : "",
    };
}

function meleeSound(cry: Cry, blunt = false): HitSound {
    if (blunt) return "HIT_PUNCH";
    return cry === "beast" ? "HIT_CLAW" : "HIT_SWORD";
}
