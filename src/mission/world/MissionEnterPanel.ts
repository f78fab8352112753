/*
 * Fits the general stage preview to missions by naming the UI class, the battle location and the
 * sweep panel.
 */
import { Location } from "../../core/scene/Location";
import type { MissionVO } from "../../model/campaign/MissionVO";
import { AStageEnterPanel } from "./AStageEnterPanel";
import { MissionEnterUI } from "./MissionEnterUI";
import { MissionSweepPanel } from "./MissionSweepPanel";

/** The preview of a mission. */
export class MissionEnterPanel extends AStageEnterPanel<MissionVO> {
    protected override readonly view = MissionEnterUI;
    protected readonly location = Location.MISSION;

    protected newSweep(): MissionSweepPanel {
        // Passed as the parent, whose refresh the sweep panel calls after a sweep.
        return new MissionSweepPanel(this);
    }
}
