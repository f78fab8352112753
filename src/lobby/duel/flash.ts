import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";

/** White flash over the screen when something new appears. */
export const flash = (): void => EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
