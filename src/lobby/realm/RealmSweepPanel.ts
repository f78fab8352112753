/*
 * Gives the shared sweep panel the realm layout and adds no behaviour of its own.
 */
import { ASweepPanel } from "../../mission/world/ASweepPanel";
import type { RealmVO } from "../../model/realm/RealmVO";
import { RealmSweepUI } from "./RealmSweepUI";

/** Sweeps a realm stage. */
export class RealmSweepPanel extends ASweepPanel<RealmVO> {
    protected override readonly view = RealmSweepUI;
}
