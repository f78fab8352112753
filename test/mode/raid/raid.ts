/*
 * Opens a raid battle on the town of a mission. The static battle flags and the town's trouble are
 * set before the battle is built, so a test can see whether the outcome clears them.
 */
import { BattleManager } from "../../../src/battle/BattleManager";
import { Location } from "../../../src/core/scene/Location";
import { Battle_Rob } from "../../../src/mode/raid/Battle_Rob";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";

/** Raiders in the town of a mission. */
export function openRaid(mission: number): Battle_Rob {
    BattleManager.isEnd = false;
    BattleManager.location = Location.ROB;
    const data = MissionProxy.instance.getVO(mission)!;
    data.townVO!.trouble.setv(1);
    const battle = new Battle_Rob({ location: Location.ROB, data });
    battle.initilize();
    return battle;
}
