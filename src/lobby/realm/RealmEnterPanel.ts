import { SceneManager } from "../../core/scene/SceneManager";
import { AStageEnterPanel } from "../../mission/world/AStageEnterPanel";
import type { RealmVO } from "../../model/realm/RealmVO";
import { RealmEnterUI } from "./RealmEnterUI";
import { RealmSweepPanel } from "./RealmSweepPanel";

const REALM = 8;

/** Before a realm stage: what waits there, and the ways in. */
export class RealmEnterPanel extends AStageEnterPanel<RealmVO> {
    protected newUI(): RealmEnterUI {
        return new RealmEnterUI();
    }

    protected newSweep(): RealmSweepPanel {
        return new RealmSweepPanel(this);
    }

    protected fight(stage: RealmVO): void {
        void SceneManager.instance.createBattle(REALM, stage, true);
    }
}
