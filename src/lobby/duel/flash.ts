import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";

/** Something new is there. */
export const flash = (): void => EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
