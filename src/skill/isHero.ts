import type { BaseRole } from "../battle/role/BaseRole";
import { Unit } from "../config/ids/Role";

/** Any hero, or one who is best at this attribute. */
export function isHero({ vo }: BaseRole, mainAtt: number | null = null): boolean {
    return vo.unitType === Unit.HERO && (mainAtt === null || vo.mainAtt === mainAtt);
}
