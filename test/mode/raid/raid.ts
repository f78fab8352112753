import { BattleManager } from "../../../src/battle/BattleManager";
import { Battle_Rob } from "../../../src/mode/raid/Battle_Rob";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";

/** Raiders in the town of a mission. */
export function openRaid(mission: number): Battle_Rob {
    BattleManager.isEnd = false;
    BattleManager.location = 4;
    const data = MissionProxy.instance.getVO(mission)!;
    data.townVO!.trouble.setv(1);
    const battle = new Battle_Rob({ location: 4, data });
    battle.initilize();
    return battle;
}
