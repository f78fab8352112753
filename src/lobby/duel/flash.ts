import { EffectManager } from "../../ui/effects/EffectManager";

/** Something new is there. */
export const flash = (): void => EffectManager.addScreenColor(0xffffff, 500, "AUDIO_STAR");
