/*
 * Fits the general stage preview to realm stages by supplying the realm layout, the realm location
 * and a sweep panel that is tied to this preview.
 */
import { Location } from "../../core/scene/Location";
import { AStageEnterPanel } from "../../mission/world/AStageEnterPanel";
import type { RealmVO } from "../../model/realm/RealmVO";
import { RealmEnterUI } from "./RealmEnterUI";
import { RealmSweepPanel } from "./RealmSweepPanel";

/** The preview of a realm stage. */
export class RealmEnterPanel extends AStageEnterPanel<RealmVO> {
    protected override readonly view = RealmEnterUI;
    protected readonly location = Location.REALM;

    protected newSweep(): RealmSweepPanel {
        return new RealmSweepPanel(this);
    }
}
