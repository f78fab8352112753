/*
 * Supplies what the common step page needs to raise a slot's quality: the view, the two texts and
 * the function that makes the attempt.
 */
import { raiseSlotQuality } from "../../model/equip/smith";
import { BodyQualityUI } from "./BodyQualityUI";
import { BodyStepPanel } from "./BodyStepPanel";
import { EquipText } from "./EquipText";

/** Raises the quality of a slot. */
export class BodyQualityPanel extends BodyStepPanel {
    protected override readonly view = BodyQualityUI;
    protected readonly action = EquipText.RAISE_QUALITY;
    protected readonly failText = EquipText.QUALITY_FAILED;
    protected readonly raise = raiseSlotQuality;
}
