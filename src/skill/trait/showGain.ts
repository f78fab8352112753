import type { BaseRole } from "../../battle/role/BaseRole";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";

/** Shows a change of a stat over a unit. */
export function showGain({ x, centerY, layer }: BaseRole, text: string): void {
    EffectManager.addWordText(text, x, centerY, layer.front, Ink.good, 12, 1);
}
