import { BattleManager } from "../../../src/battle/BattleManager";
import { Location } from "../../../src/core/scene/Location";
import { Battle_Farwar } from "../../../src/mode/farwar/Battle_Farwar";
import { FarwarProxy } from "../../../src/model/union/FarwarProxy";

/** The battle for a stage of the guild war on the game's own tables. */
export function openWar(stage: number): Battle_Farwar {
    BattleManager.isEnd = false;
    BattleManager.location = Location.FARWAR;
    const battle = new Battle_Farwar({ location: Location.FARWAR, data: FarwarProxy.instance.list[stage - 1] });
    battle.initilize();
    return battle;
}
