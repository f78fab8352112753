/*
 * Creates the enemy's buildings when the battle is set up and wakes them wave by wave. Each entry
 * becomes a data object with its own health, then a building of the class that belongs to its id,
 * which is also entered in the CampManager. The handler keeps its own list as well, and searches
 * it on WAVE_OUT for the buildings of that wave.
 */
import type { MissionBuild, WaveBattle } from "../../battle/build/MissionBuild";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { BattleVO } from "../../battle/vo/BattleVO";
import type { MissionBuildData } from "../../config/campaign/MissionBuildData";
import { Building } from "../../config/ids/Role";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Build_Bing_Ying } from "./Build_Bing_Ying";
import { Build_Hui_Xue_Ta } from "./Build_Hui_Xue_Ta";
import { Build_Huo_Qiu_Ta } from "./Build_Huo_Qiu_Ta";
import { Build_Jia_Gong_Ta } from "./Build_Jia_Gong_Ta";
import { Build_Jian_Gong_Ta } from "./Build_Jian_Gong_Ta";
import { Build_Jian_Ta } from "./Build_Jian_Ta";
import { Build_Lu_Zhang } from "./Build_Lu_Zhang";
import { Build_Xiu_Shan_Tang } from "./Build_Xiu_Shan_Tang";

/**
 * Maps a building's id to its class. An id without an entry makes createBuild throw, so a new kind
 * of building must be added here too.
 */
const CLASSES: Readonly<Record<number, new (camp: number, vo: BattleVO) => MissionBuild>> = {
    [Building.CAMP]: Build_Bing_Ying,
    [Building.HEALING_TOWER]: Build_Hui_Xue_Ta,
    [Building.FIRE_TOWER]: Build_Huo_Qiu_Ta,
    [Building.STRENGTH_TOWER]: Build_Jia_Gong_Ta,
    [Building.WEAKNESS_TOWER]: Build_Jian_Gong_Ta,
    [Building.ARROW_TOWER]: Build_Jian_Ta,
    [Building.BARRICADE]: Build_Lu_Zhang,
    [Building.REPAIR_HALL]: Build_Xiu_Shan_Tang,
};

/** The enemy's buildings on the field; each sleeps until its wave comes out. */
export class MissionBuildHandler {
    private readonly _list: MissionBuild[];

    constructor(battle: WaveBattle, entries: readonly MissionBuildData[]) {
        this._list = entries.map(entry => {
            const vo = new BattleVO(entry.id);
            // The entry's health must be in place before updateAll runs.
            vo.setHP(entry.hp);
            vo.updateAll();
            const build = this.createBuild(ConstRole.CAMP_ENEMY, vo);
            // Hands over the entry before the building joins its camp; listenWave later reads the
            // wave number from it.
            build.initilize(battle, entry);
            CampManager.instance.add(build);
            return build;
        });
        EventManager.addListener(EventName.WAVE_OUT, this.listenWave, this);
    }

    createBuild(camp: number, vo: BattleVO): MissionBuild {
        return new CLASSES[vo.baseInfo.id](camp, vo);
    }

    listenWave({ data: wave }: GameEvent<number>): void {
        // When wave 2 comes out, only buildings entered for wave 2 wake up. One already marked as
        // killed is passed over, so it does not become active after its end.
        for (const build of this._list) if (build.data.wave === wave && !build.kill) build.setActive();
    }

    destroy(): void {
        // Only the listener and the list are dropped here; the buildings themselves are not
        // destroyed by this method.
        EventManager.removeListener(EventName.WAVE_OUT, this.listenWave, this);
        this._list.length = 0;
    }
}
