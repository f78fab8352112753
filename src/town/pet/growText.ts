/*
 * Builds two lines of text: the coloured name of the quality, then the growth with an optional
 * mark for mutants.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { PetText } from "./PetText";

/** Quality and growth of a pet as the growth pages tell them. */
export function growText(quality: number, grow: number, isVariant: boolean): string {
    // quality indexes both arrays, so it must be valid in each.
    const name = Lang.load(CommonText.QUALITY, ConstData.COLOR[quality], Lang.PET_QUALITY_NAME[quality]);
    // Growth is in hundredths: 168 becomes 1.68.
    return `${name}\n${Lang.load(PetText.GROWTH, Ink.accent, MathUtils.toFixed(grow * 0.01, 2))}${isVariant ? Lang.load(PetText.MUTANT) : ""}`;
}
