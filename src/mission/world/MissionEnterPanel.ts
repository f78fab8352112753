import { SceneManager } from "../../core/scene/SceneManager";
import type { MissionVO } from "../../model/campaign/MissionVO";
import { DailyProxy } from "../../model/task/DailyProxy";
import { AStageEnterPanel } from "./AStageEnterPanel";
import { MissionEnterUI } from "./MissionEnterUI";
import { MissionSweepPanel } from "./MissionSweepPanel";

const MISSION = 1;
const DAILY_TASK = 7;

/** Before a mission: what waits there, and the ways in. */
export class MissionEnterPanel extends AStageEnterPanel<MissionVO> {
    protected newUI(): MissionEnterUI {
        return new MissionEnterUI();
    }

    protected newSweep(): MissionSweepPanel {
        return new MissionSweepPanel(this);
    }

    protected fight(mission: MissionVO): void {
        DailyProxy.instance.addProcss(DAILY_TASK);
        void SceneManager.instance.createBattle(MISSION, mission);
    }
}
