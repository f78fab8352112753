import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import { GrailLevelUI } from "./GrailLevelUI";
import { GrailStepPanel } from "./GrailStepPanel";

/** Raises a grail's level, so that its attributes count more. */
export class GrailLevelPanel extends GrailStepPanel {
    protected override readonly view = GrailLevelUI;

    protected override showFail(): void {
        EffectManager.addScreenColor(Ink.bad, 500);
        super.showFail();
    }
}
