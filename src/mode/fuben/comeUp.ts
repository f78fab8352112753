/*
 * Brings a finished unit onto the field for bosses that create copies.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";

/** Adds a unit at a random position, with an effect. */
export function comeUp(copy: BaseRole): void {
    const { rect } = BattleManager.instance;
    copy.setLocation(MathUtils.randRectX(rect), MathUtils.randRectY(rect));
    CampManager.instance.add(copy);
    copy.changeStatus(ConstRole.AI_STAND);
    // Has to follow setLocation, because the effect is drawn at the unit's own position and in
    // front of its layer.
    EffectManager.addMovieClip("SEQ_CAME_UP", copy.x, copy.centerY, copy.layer.front);
}
