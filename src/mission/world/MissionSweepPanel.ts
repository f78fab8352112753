import type { MissionVO } from "../../model/campaign/MissionVO";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { ASweepPanel } from "./ASweepPanel";
import { MissionSweepUI } from "./MissionSweepUI";

/** Sweeps a mission; that may bring equipment, for which there must be room. */
export class MissionSweepPanel extends ASweepPanel<MissionVO> {
    protected override readonly view = MissionSweepUI;

    override async handleSweep(): Promise<void> {
        if (!EquipProxy.instance.isFull) await super.handleSweep();
    }
}
