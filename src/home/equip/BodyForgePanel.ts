import { DailyProxy } from "../../model/task/DailyProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { BodyForgeUI } from "./BodyForgeUI";
import { BodyStepPanel } from "./BodyStepPanel";

/** Forges a slot, so that whatever is worn in it counts more. */
export class BodyForgePanel extends BodyStepPanel {
    protected readonly action = "强化";
    protected readonly failText = 288;

    protected newView(): BodyForgeUI {
        return new BodyForgeUI();
    }

    protected countAttempt(): void {
        HonorProxy.instance.addProcess(204);
    }

    protected override countSuccess(): void {
        DailyProxy.instance.addProcss(3);
    }
}
