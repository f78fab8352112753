import { Location } from "../../core/scene/Location";
import { AStageEnterPanel } from "../../mission/world/AStageEnterPanel";
import type { RealmVO } from "../../model/realm/RealmVO";
import { RealmEnterUI } from "./RealmEnterUI";
import { RealmSweepPanel } from "./RealmSweepPanel";

/** Before a realm stage: what waits there, and the ways in. */
export class RealmEnterPanel extends AStageEnterPanel<RealmVO> {
    protected override readonly view = RealmEnterUI;
    protected readonly location = Location.REALM;

    protected newSweep(): RealmSweepPanel {
        return new RealmSweepPanel(this);
    }
}
