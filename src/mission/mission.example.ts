/*
 * Opens the mission panels one by one with made-up state, so that each can be looked at without
 * playing up to it. The exported entries are functions, so nothing is built until one is called.
 * The battle and the victory reset the store before they fill it, while the other panels get small
 * stubs or rows directly.
 */
import { fielded } from "../battle/screen/screen.example";
import { StarNeedData } from "../config/campaign/StarNeedData";
import { row } from "../config/row";
import { Location } from "../core/scene/Location";
import { SceneManager } from "../core/scene/SceneManager";
import { MissionProxy } from "../model/campaign/MissionProxy";
import { RewardVO } from "../model/good/RewardVO";
import { HeroGameVO } from "../model/hero/HeroGameVO";
import { LordProxy } from "../model/lord/LordProxy";
import { StoreProxy } from "../net/store/StoreProxy";
import { BattleCountPanel } from "./screen/BattleCountPanel";
import { BattleOrderPanel } from "./screen/BattleOrderPanel";
import { BattleStarPanel } from "./screen/BattleStarPanel";
import { MissionPausePanel } from "./screen/MissionPausePanel";
import { RoleShowPanel } from "./screen/RoleShowPanel";
import { AStarObj } from "./star/AStarObj";
import { StarHandler } from "./star/StarHandler";
import { WinMissionPanel } from "./WinMissionPanel";
import { MissionEvent_Dialog_Panel } from "./wave/MissionEvent_Dialog_Panel";

/** Opens a battle as a lord of some experience finds it. */
function fight(id: number): void {
    StoreProxy.instance.startNew();
    const lord = LordProxy.instance.vo;
    const mission = MissionProxy.instance.row(id);
    // The first experience entry of the mission sets the strength of the lord: a value of 600
    // gives level 2, and the heroes below then get Math.round(3), which is 3.
    const level = mission.baseInfo.expOne[0].v / 300;
    for (const hero of [413, 401, 609, 410, 615]) {
        const one = new HeroGameVO(hero, lord);
        one.level.setv(Math.round(1.5 * level));
        // Attributes are updated after the level is set, first those of the hero and then those of
        // his army.
        one.updateAtt();
        one.armyVO.updateAtt();
        lord.hero.addNew(one);
    }
    // Missions with a smaller id get status 1; this one and the later ones keep theirs.
    for (const one of MissionProxy.instance.list) if (one.baseInfo.id < id) one.status.setv(1);
    void SceneManager.instance.createBattle(Location.MISSION, mission, false, false);
}

/** Conditions in every state. */
function stars(): AStarObj[] {
    // The third condition keeps the status it was created with, beside the two that are set below.
    const list = ["1&180", "13", "8&6"].map(need => new AStarObj(new StarNeedData(need)));
    list[0].setStatus(1, false);
    list[1].setStatus(2, false);
    return list;
}

/** Of a large mission that left stars to win, or of a small one that had all. */
function victory(large: boolean): void {
    StoreProxy.instance.startNew();
    const star = large ? new StarHandler([]) : null;
    // Without a handler the whole call is skipped, and stars() is not even evaluated.
    star?.list.push(...stars());
    const panel = new WinMissionPanel({ star, handleWinQuit() {} });
    panel.initilize({ lesson: MissionProxy.instance.row(104).lesson, rewards: null });
    // The powers of seven give 1, 7, 49, 343 and 2401, so the rewards show numbers of one to four
    // digits.
    panel.UI.showReward(large ? [1000, 1016, 1028, 1032, 1103].map((id, i) => new RewardVO(id, 7 ** i)) : null);
}

function orders(): void {
    const panel = new BattleOrderPanel();
    // Heroes have to be added before show, which hands the list to the view.
    for (const hero of fielded(5)) panel.addHero(hero);
    panel.show();
}

export default {
    BATTLE_MISSION_UI: () => fight(108),
    BATTLE_COUNT_UI: () => new BattleCountPanel({ setResult() {} }).show(),
    BATTLE_ORDER_UI: orders,
    // No show is needed here, because initilize of this panel opens it itself.
    BATTLE_STAR_UI: () => new BattleStarPanel().initilize(stars()),
    MISSION_EVENT_DIALOG_UI: () => new MissionEvent_Dialog_Panel().initilize(row("role", 605), "弟兄们，放火！"),
    MISSION_PAUSE_UI: () => new MissionPausePanel(null).show(),
    ROLE_SHOW_UI: () => new RoleShowPanel().initilize(row("role", 239)),
    WIN_MISSION_UI: () => victory(true),
    WIN_MISSION_AGAIN: () => victory(false),
};
