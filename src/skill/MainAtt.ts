import type { BaseRole } from "../battle/role/BaseRole";

/** What a unit is best at. */
export const MainAtt = { POWER: 0, AGILITY: 1, WIT: 2 } as const;

export function isHero({ vo }: BaseRole, mainAtt: number | null = null): boolean {
    return vo.unitType === 1 && (mainAtt === null || vo.mainAtt === mainAtt);
}
