import type { BaseRole } from "../../battle/role/BaseRole";
import { EffectManager } from "../../ui/effects/EffectManager";

/** Tells over a unit what it won or lost. */
export function showGain({ x, centerY, layer }: BaseRole, text: string): void {
    EffectManager.addWordText(text, x, centerY, layer.front, 0x99ff00, 12, 1);
}
