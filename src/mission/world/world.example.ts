/*
 * Opens screens of the campaign with made-up progress, so that each can be looked at alone. Each
 * entry of the default export calls `begin` before it opens its screen, because the screens need
 * the progress that `begin` writes. The number of missions won is what differs: none for the first
 * visit, 30 for the world map and five elsewhere.
 */
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { MissionEnterPanel } from "./MissionEnterPanel";
import { MissionSweepPanel } from "./MissionSweepPanel";
import { SweepChoosePanel } from "./SweepChoosePanel";
import { WorldMapPanel } from "./WorldMapPanel";
import { WorldPanel } from "./WorldPanel";

/** A lord who has won the first missions, some with all stars. */
function begin(won = 5): void {
    // Has to come first, since the wins and heroes below are written on top of the new game.
    StoreProxy.instance.startNew();
    const { list } = MissionProxy.instance;
    for (const [index, mission] of list.slice(0, won).entries()) {
        mission.status.setv(1);
        // Every fourth mission, from the third on, gets two stars: five wins give 3, 3, 2, 3, 3.
        mission.starNum.setv(index % 4 === 2 ? 2 : 3);
    }
    for (const id of [413, 601, 602, 603, 604, 605]) HeroProxy.instance.addEmploy(id);
    LordProxy.instance.sweep = [413, 601, 602];
    AreaProxy.instance.handleEnter();
}

/**
 * A function and not a value, so that the row is looked up after `begin` has run.
 */
const large = () => MissionProxy.instance.row(104);
/** In the game the resources of the town are always loaded before this scene. */
const world = () => AssetDict.checkGroup(ConstData.GROUP_HOME, () => void SceneManager.instance.jump(SceneID.WORLD));

export default {
    WORLD_UI: () => {
        begin();
        world();
    },
    /** The first visit, with its arrow. */
    WORLD_FIRST: () => {
        begin(0);
        world();
    },
    WORLD_MAP_UI: () => {
        begin(30);
        new WorldMapPanel(new WorldPanel()).show();
    },
    MISSION_ENTER_UI: () => {
        begin();
        new MissionEnterPanel().initilize(large());
    },
    MISSION_ENTER_SMALL: () => {
        begin();
        new MissionEnterPanel().initilize(MissionProxy.instance.row(106));
    },
    MISSION_SWEEP_UI: () => {
        begin();
        new MissionSweepPanel(new MissionEnterPanel()).initilize(large());
    },
    SWEEP_CHOOSE_UI: () => {
        begin();
        new SweepChoosePanel(() => {}, null).show();
    },
};
