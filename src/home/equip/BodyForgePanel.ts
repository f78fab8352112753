import { forgeSlot } from "../../model/equip/smith";
import { BodyForgeUI } from "./BodyForgeUI";
import { BodyStepPanel } from "./BodyStepPanel";
import { EquipText } from "./EquipText";

/** Forges a slot, so that whatever is worn in it counts more. */
export class BodyForgePanel extends BodyStepPanel {
    protected override readonly view = BodyForgeUI;
    protected readonly action = EquipText.FORGE;
    protected readonly failText = EquipText.FORGE_FAILED;
    protected readonly raise = forgeSlot;
}
