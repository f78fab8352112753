import type { BaseRole } from "../battle/role/BaseRole";
import { Unit } from "../config/ids/Role";

/** Whether the unit is a hero, and of this main attribute if one is given. */
export function isHero({ vo }: BaseRole, mainAtt: number | null = null): boolean {
    return vo.unitType === Unit.HERO && (mainAtt === null || vo.mainAtt === mainAtt);
}
