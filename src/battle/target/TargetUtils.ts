import type { PointData } from "pixi.js";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { CampManager } from "../manager/CampManager";
import type { BaseRole } from "../role/BaseRole";

const seen: BaseRole[] = [];
const all: BaseRole[] = [];

/** How units, bullets and skills find whom they are after. */
export class TargetUtils {
    /** A unit of the preferred type, anywhere on the field; else one in sight. */
    static searchFavour(role: BaseRole): BaseRole | null {
        const { favour } = role.vo.baseInfo;
        if (favour > 0) {
            seen.length = 0;
            for (const other of enemies(role)) if (other.searchable && matches(favour, other)) seen.push(other);
            if (seen.length) return pick(seen);
        }
        return TargetUtils.searchEye(role);
    }

    /** An enemy in sight, else any enemy. */
    static searchEye(role: BaseRole): BaseRole | null {
        const { eyeRange } = role.vo.skinInfo;
        seen.length = all.length = 0;
        for (const other of enemies(role)) {
            if (!other.searchable) continue;
            all.push(other);
            if (Math.abs(other.x - role.x) <= eyeRange) seen.push(other);
        }
        return pick(seen.length ? seen : all);
    }

    /** An enemy in reach, only of the preferred type when there is one; else one in sight. */
    static searchRange(role: BaseRole): BaseRole | null {
        const { favour } = role.vo.baseInfo;
        seen.length = 0;
        for (const other of enemies(role))
            if ((favour === 0 || matches(favour, other)) && other.searchable && role.isViewATK(other)) seen.push(other);
        return seen.length ? pick(seen) : TargetUtils.searchEye(role);
    }

    static randomRange(role: BaseRole): BaseRole | null {
        return pick(TargetUtils.collectRange(role, seen));
    }

    /** The nearest enemy in reach. */
    static searchNear(role: BaseRole): BaseRole | null {
        let best: BaseRole | null = null;
        let bound = 9999 * 9999;
        for (const other of enemies(role)) {
            const distance = (other.x - role.x) ** 2 + (other.y - role.y) ** 2;
            if (distance >= bound || !other.searchable || !role.isViewATK(other)) continue;
            best = other;
            bound = distance;
        }
        return best;
    }

    static randomOne(role: BaseRole): BaseRole | null {
        seen.length = 0;
        for (const other of enemies(role)) if (other.searchable) seen.push(other);
        return pick(seen);
    }

    /** All enemies in reach. Frequent callers pass an array to reuse. */
    static collectRange(role: BaseRole, out: BaseRole[] = []): BaseRole[] {
        out.length = 0;
        for (const other of enemies(role)) if (other.searchable && role.isViewATK(other)) out.push(other);
        return out;
    }

    static ellipseCamp(camp: number, centre: PointData, range: number, out: BaseRole[] = []): BaseRole[] {
        out.length = 0;
        for (const role of CampManager.instance.getList(camp))
            if (role.searchable && MathUtils.inEllipse(role.location, centre, range)) out.push(role);
        return out;
    }

    static circleCamp(camp: number, centre: PointData, radius: number, out: BaseRole[] = []): BaseRole[] {
        out.length = 0;
        for (const role of CampManager.instance.getList(camp))
            if (role.searchable && MathUtils.inCircle(role.location, centre, radius)) out.push(role);
        return out;
    }

    static getType(camp: number, type: number): BaseRole[] {
        return CampManager.instance.getList(camp).filter(role => !role.isDead && role.vo.unitType === type);
    }

    static getCamp(camp: number): BaseRole[] {
        return CampManager.instance.getList(camp).filter(role => !role.isDead);
    }

    static hasCamp(camp: number): boolean {
        for (const role of CampManager.instance.getList(camp)) if (role.searchable) return true;
        return false;
    }
}

const enemies = (role: BaseRole): readonly BaseRole[] => CampManager.instance.getList(role.targetCamp);

/** `favour` from 1 to 3 is a unit type plus 1 (`BattleVO.isFavour` compares without the 1); above, the id of a role. */
function matches(favour: number, { vo: { baseInfo } }: BaseRole): boolean {
    return favour > 0 && (favour <= 3 ? baseInfo.type === favour - 1 : baseInfo.id === favour);
}

const pick = (list: BaseRole[]): BaseRole | null => (list.length ? ArrayUtils.randomOne(list) : null);
