import { TaskGoal } from "../../config/ids/Progress";
import { TaskProxy } from "../../model/task/TaskProxy";
import { BodyQualityUI } from "./BodyQualityUI";
import { BodyStepPanel } from "./BodyStepPanel";
import { EquipText } from "./EquipText";

/** Raises the quality of a slot. */
export class BodyQualityPanel extends BodyStepPanel {
    protected override readonly view = BodyQualityUI;
    protected readonly action = EquipText.RAISE_QUALITY;
    protected readonly failText = EquipText.QUALITY_FAILED;

    protected countAttempt(): void {
        TaskProxy.instance.setFinish(TaskGoal.SLOT_QUALITY);
    }
}
