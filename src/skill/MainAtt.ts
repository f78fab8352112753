/*
 * Numbers the main attributes and tests units for being heroes.
 */
import type { BaseRole } from "../battle/role/BaseRole";
import { Unit } from "../config/ids/Role";

/** What a unit is best at. */
export const MainAtt = { POWER: 0, AGILITY: 1, WIT: 2 } as const;

/**
 * Null accepts any hero; POWER is 0, so a plain truthiness test would mistake it for null.
 */
export function isHero({ vo }: BaseRole, mainAtt: number | null = null): boolean {
    return vo.unitType === Unit.HERO && (mainAtt === null || vo.mainAtt === mainAtt);
}
