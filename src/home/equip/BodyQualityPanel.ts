import { TaskProxy } from "../../model/task/TaskProxy";
import { BodyQualityUI } from "./BodyQualityUI";
import { BodyStepPanel } from "./BodyStepPanel";

/** Raises the quality of a slot. */
export class BodyQualityPanel extends BodyStepPanel {
    protected readonly action = "升品";
    protected readonly failText = 289;

    protected newView(): BodyQualityUI {
        return new BodyQualityUI();
    }

    protected countAttempt(): void {
        TaskProxy.instance.setFinish(18);
    }
}
