import { ConstData } from "../../core/ConstData";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** The hero's name in the colour of his rarity. */
export function showHeroName(label: Label, { roleInfo, heroInfo }: HeroGameVO): void {
    label.text = roleInfo.name;
    label.textColor = ConstData.COLOR[heroInfo.colorIndex];
}
