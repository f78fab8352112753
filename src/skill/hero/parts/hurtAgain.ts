import type { BaseRole } from "../../../battle/role/BaseRole";
import type { HurtData } from "../../../battle/vo/HurtData";
import { EffectManager } from "../../../ui/effects/EffectManager";

/** Applies a second hit, with a word over the unit. */
export function hurtAgain(target: BaseRole, hit: HurtData): void {
    target.setHurt(hit);
    EffectManager.addPopImage("IMG_WORD_EXTRA_HURT_png", target.x, target.y - target.view.viewHeight, target.layer.tip);
}
