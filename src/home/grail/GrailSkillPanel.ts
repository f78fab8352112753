import { GrailSkillUI } from "./GrailSkillUI";
import { GrailStepPanel } from "./GrailStepPanel";

/** Raises the level of a grail's skill. */
export class GrailSkillPanel extends GrailStepPanel {
    protected override readonly view = GrailSkillUI;
}
