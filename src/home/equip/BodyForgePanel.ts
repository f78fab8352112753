import { DailyGoal, HonorGoal } from "../../config/ids/Progress";
import { DailyProxy } from "../../model/task/DailyProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { BodyForgeUI } from "./BodyForgeUI";
import { BodyStepPanel } from "./BodyStepPanel";
import { EquipText } from "./EquipText";

/** Forges a slot, so that whatever is worn in it counts more. */
export class BodyForgePanel extends BodyStepPanel {
    protected override readonly view = BodyForgeUI;
    protected readonly action = EquipText.FORGE;
    protected readonly failText = EquipText.FORGE_FAILED;

    protected countAttempt(): void {
        HonorProxy.instance.addProcess(HonorGoal.FORGE);
    }

    protected override countSuccess(): void {
        DailyProxy.instance.addProcss(DailyGoal.FORGE);
    }
}
