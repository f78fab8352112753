import { DailyGoal } from "../../config/ids/Progress";
import type { MissionVO } from "../../model/campaign/MissionVO";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { DailyProxy } from "../../model/task/DailyProxy";
import { WantedProxy } from "../../model/town/WantedProxy";
import { ASweepPanel } from "./ASweepPanel";
import { MissionSweepUI } from "./MissionSweepUI";

/** Sweeps a mission; that counts as work for the day, and brings what the lord's wanted board asks for. */
export class MissionSweepPanel extends ASweepPanel<MissionVO> {
    protected override readonly view = MissionSweepUI;

    override async handleSweep(): Promise<void> {
        if (!EquipProxy.instance.isFull) await super.handleSweep();
    }

    protected override sweep(mission: MissionVO, runs: number): RewardVO[] {
        DailyProxy.instance.addProcss(DailyGoal.MISSION, runs);
        return RewardUtils.concatList(WantedProxy.instance.checkMission(mission.baseInfo.id), super.sweep(mission, runs));
    }
}
