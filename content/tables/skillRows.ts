import type { SkillInforVORow } from "../../src/config/hero/SkillInforVO";
import { byLevel } from "./cells";

/** Events that trigger a skill; without one the player or the hero releases it. */
export const ON = { birth: 1, strike: 2, blow: 3, hurt: 4, wound: 5, death: 6, dodge: 7, buff: 8 } as const;

/** Shape of the affected area; sizes are its width in pixels. */
export const circle = (range: number) => ({ range_type: 1, release: 1, range });
export const lane = (range: number) => ({ range_type: 1, release: 2, range });
export const around = (range: number) => ({ range_type: 2, range });
export const aroundTarget = (range: number) => ({ range_type: 3, range });
export const everywhere = { range_type: 4 };

export const everybody = { unit: "0&1&2" };
/** All units but buildings and great beasts. */
export const people = { unit: "0&1" };
export const soldiers = { unit: "0" };

/** Damage to all units; `place` is the index of the percentage among the level's parameters. */
export const physical = (place = 0) => ({ ...everybody, hurt_list: `0&0&0&${place}` });
export const magic = (place = 0) => ({ ...everybody, hurt_list: `1&0&0&${place}` });
/** For skills that harm enemies without damage, so that aiming highlights enemies. */
export const foes = { hurt_list: "2&0&0&0" };

interface Skill extends Omit<SkillInforVORow, "param_list"> {
    /** Values from the first to the highest level: "180-400", "1~3" in whole steps, "6" on all levels. */
    grows: string;
}

export function skills(levels: number, list: Skill[]): SkillInforVORow[] {
    return list.map(({ grows, ...row }) => {
        const columns = grows.split(" ").map(range => grown(range, levels));
        return { ...row, param_list: byLevel(levels, level => columns.map(column => column[level - 1]).join("&")).join(";") };
    });
}

function grown(range: string, levels: number): number[] {
    const [first, top = first] = range.split(/[-~]/).map(Number);
    const step = levels > 1 ? (top - first) / (levels - 1) : 0;
    const digits = range.includes("~") ? 0 : digitsFor(first, top, step);
    return byLevel(levels, level => Number((first + step * (level - 1)).toFixed(digits)));
}

/** Number of decimals: small values need some to grow on every level. */
function digitsFor(first: number, top: number, step: number): number {
    if (Math.max(first, top) < 0.2) return 2;
    return Math.min(first, top) < 5 && (Math.abs(step) < 1 || !Number.isInteger(first)) ? 1 : 0;
}
