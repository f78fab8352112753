/*
 * Brings the game into a prepared state and opens one screen from it, under the keys of the
 * default export. The entries go through climb first, except the one for the pause window, which
 * opens on whatever state there is. After that a helper jumps to a scene, creates a battle or
 * shows a panel.
 */
import { ConstData } from "../core/ConstData";
import { AssetDict } from "../core/load/AssetDict";
import { Location } from "../core/scene/Location";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { HellPausePanel } from "../mode/hell/HellPausePanel";
import { MissionProxy } from "../model/campaign/MissionProxy";
import { HeroGameVO } from "../model/hero/HeroGameVO";
import { LordProxy } from "../model/lord/LordProxy";
import { HellProxy } from "../model/unlock/HellProxy";
import { StoreProxy } from "../net/store/StoreProxy";
import { HellText } from "./hell/HellText";
import { TeamChoosePanel } from "./hell/TeamChoosePanel";
import { WinHellPanel } from "./hell/WinHellPanel";

/** A lord who has come so far up the tower, with a team. */
function climb(floor: number, ...team: number[]): void {
    StoreProxy.instance.startNew();
    const lord = LordProxy.instance.vo;
    // Emptied in place before the six are added, so that heroes from the new game do not mix with
    // them. The teams used below are picked from these ids.
    lord.hero.list.length = 0;
    for (const id of [413, 401, 609, 410, 615, 601]) lord.hero.addNew(new HeroGameVO(id, lord));
    HellProxy.instance.cur.setv(floor);
    HellProxy.instance.teamList = team;
}

function lobby(floor: number, ...team: number[]): void {
    climb(floor, ...team);
    // In the game the resources of the town are always loaded before this scene.
    AssetDict.checkGroup(ConstData.GROUP_HOME, () => void SceneManager.instance.jump(SceneID.HELL));
}

function fight(floor: number, ...team: number[]): void {
    climb(floor, ...team);
    // Creates the battle directly, without the energy check that enterFloor makes.
    void SceneManager.instance.createBattle(Location.HELL, HellProxy.instance.curInfo, false, false);
}

function victory(floor: number): void {
    climb(floor, 413);
    // The battle is replaced by an object whose one method does nothing, so the close button leads
    // nowhere here.
    new WinHellPanel({ handleWinQuit() {} }).initilize(HellProxy.instance.curInfo!);
}

function capture(mission: number): void {
    climb(1);
    void SceneManager.instance.jump(SceneID.CAPTURE, MissionProxy.instance.row(mission).baseInfo);
}

export default {
    HELL_MAIN_UI: () => lobby(3, 413, 609, 601),
    HELL_FIRST: () => lobby(1),
    // Six heroes are on the list and five may be chosen, so the message for a full team can be
    // seen too.
    TEAM_CHOOSE_UI: () => {
        climb(3);
        new TeamChoosePanel(() => {}).initilize(5, HellText.CHOOSE_TEAM);
    },
    WIN_HELL_UI: () => victory(31),
    HELL_PAUSE_UI: () => new HellPausePanel(null).show(),
    HELL_1: () => fight(1, 413),
    HELL_20: () => fight(20, 413, 401, 609, 410, 615),
    BATTLE_CAPTURE_UI: () => capture(105),
};
