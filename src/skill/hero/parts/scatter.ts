import type { Container } from "pixi.js";
import { BattleManager } from "../../../battle/BattleManager";
import { MathUtils } from "../../../core/utils/MathUtils";
import type { ClipData } from "../../../engine/ClipData";
import { EffectManager } from "../../../ui/effects/EffectManager";

/** Plays a clip once at a random point of the field. */
export function scatter(clip: ClipData | null, layer: Container): void {
    const { rect } = BattleManager.instance;
    EffectManager.addMovieClip(clip, MathUtils.randRectX(rect), MathUtils.randRectY(rect), layer);
}
