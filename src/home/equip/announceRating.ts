import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import { Ink } from "../../engine/inks";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { EquipText } from "./EquipText";

/** Says how much a hero's rating has risen over what it was. */
export function announceRating({ br }: HeroGameVO, before: number): void {
    if (br.v <= before) return;
    const text = Lang.load(EquipText.RATING_ROSE, null, br.v - before);
    EffectManager.addWordText(text, Layers.hw, Layers.hh, Layers.topLayer, Ink.gold, 44, 2, true);
}
