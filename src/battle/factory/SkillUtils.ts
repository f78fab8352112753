/*
 * Selects units from the camp lists for a skill. The camp of the skill decides which list is read,
 * then each unit is tested for its condition, its place where an area is given, and its type.
 * Searches that take `out` fill and return that same array, so a caller that reuses it allocates
 * nothing for the result.
 */
import type { PointData } from "pixi.js";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import type { ASkill } from "../../skill/ASkill";
import { ConstRole } from "../ConstRole";
import { CampManager } from "../manager/CampManager";
import type { BaseRole } from "../role/BaseRole";
import { TargetUtils } from "../target/TargetUtils";

/** Finds the units that a skill affects, by area and unit type. Frequent callers pass an array to reuse. */
export class SkillUtils {
    static rectTargets(skill: ASkill, centre: PointData, width: number, height: number, out: BaseRole[] = []): BaseRole[] {
        // Emptied first, so results of an earlier search in the same array are lost; copy them to
        // keep them.
        out.length = 0;
        for (const role of enemies(skill))
            if (role.searchable && MathUtils.inRect(role.location, centre, width, height) && SkillUtils.isRightUnit(role, skill))
                out.push(role);
        return out;
    }

    static ellipseTargets(skill: ASkill, centre: PointData, range: number, out: BaseRole[] = []): BaseRole[] {
        out.length = 0;
        for (const role of enemies(skill))
            if (role.searchable && MathUtils.inEllipse(role.location, centre, range) && SkillUtils.isRightUnit(role, skill)) out.push(role);
        return out;
    }

    /**
     * Friends only have to be alive, whereas the area searches for enemies ask for `searchable`.
     */
    static ellipseFriends(skill: ASkill, centre: PointData, range: number, out: BaseRole[] = []): BaseRole[] {
        out.length = 0;
        for (const role of CampManager.instance.getList(skill.camp))
            if (!role.isDead && MathUtils.inEllipse(role.location, centre, range) && SkillUtils.isRightUnit(role, skill)) out.push(role);
        return out;
    }

    static allTargets(skill: ASkill, out: BaseRole[] = []): BaseRole[] {
        out.length = 0;
        for (const role of enemies(skill)) if (role.searchable && SkillUtils.isRightUnit(role, skill)) out.push(role);
        return out;
    }

    /** Of every type. */
    static allFriends(skill: ASkill): BaseRole[] {
        return TargetUtils.getCamp(skill.camp);
    }

    /**
     * Tests `isDead` and not `searchable`, so its choice can be wider than that of allTargets.
     * Null when nobody fits.
     */
    static randomOne(skill: ASkill): BaseRole | null {
        const found = enemies(skill).filter(role => !role.isDead && SkillUtils.isRightUnit(role, skill));
        return found.length ? ArrayUtils.randomOne(found) : null;
    }

    /**
     * One matching type is enough. A skill without a list of units, or with an empty one, fits
     * nobody.
     */
    static isRightUnit({ vo: { unitType } }: BaseRole, { baseInfo: { units } }: ASkill): boolean {
        if (units) for (const type of units) if (type.v === unitType) return true;
        return false;
    }
}

/**
 * Any camp other than CAMP_FRIEND has the friends as its enemies.
 */
const enemies = ({ camp }: ASkill): readonly BaseRole[] =>
    CampManager.instance.getList(camp === ConstRole.CAMP_FRIEND ? ConstRole.CAMP_ENEMY : ConstRole.CAMP_FRIEND);
