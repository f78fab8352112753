import type { BaseRole } from "../../battle/role/BaseRole";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";

/** Tells over a unit what it won or lost. */
export function showGain({ x, centerY, layer }: BaseRole, text: string): void {
    EffectManager.addWordText(text, x, centerY, layer.front, Ink.good, 12, 1);
}
