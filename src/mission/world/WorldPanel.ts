/*
 * Handles the map of the current area: taps on towns and on the tower, the way to the map of all
 * areas, and the guide shown on opening. A tapped town leads either to a question about robbers or
 * to the mission's preview, while the tower leads to its battle once the area is finished. The map
 * and the preview are created at first use, kept for later and destroyed with this panel.
 */
import { Mission } from "../../config/ids/Mission";
import { TaskGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import type { PanelEvent } from "../../core/PanelEvent";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import type { AreaVO } from "../../model/campaign/AreaVO";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import type { MissionVO } from "../../model/campaign/MissionVO";
import { TaskProxy } from "../../model/task/TaskProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { Guide_Battle_Arrow_Obj } from "../guide/Guide_Battle_Arrow_Obj";
import { Guide_Go_Home_Obj } from "../guide/Guide_Go_Home_Obj";
import { GuideManager } from "../guide/GuideManager";
import { MissionText } from "../MissionText";
import { AMapPanel } from "./AMapPanel";
import { MissionEnterPanel } from "./MissionEnterPanel";
import { WorldMapPanel } from "./WorldMapPanel";
import { WorldUI } from "./WorldUI";

/** The map of one area of the land, with its signal tower and its towns in trouble. */
export class WorldPanel extends AMapPanel<AreaVO, MissionVO, WorldUI> {
    private _mission!: MissionVO;
    private _map: WorldMapPanel | null = null;
    private _enter: MissionEnterPanel | null = null;

    protected get area(): AreaVO {
        // Read anew at each access, so a change of curWorld by the map or the scene takes effect
        // without a copy to update here.
        return AreaProxy.instance.curWorld;
    }

    protected override newUI(): WorldUI {
        const ui = new WorldUI();
        ui.label = "WorldUI";
        return ui;
    }

    override show(): void {
        super.show();
        // The guide ends when the third mission is complete and the lord is no longer a newcomer
        // in HellProxy; one of the two is not enough.
        if (MissionProxy.instance.getVO(Mission.THIRD)?.isComplete && !HellProxy.instance.isNewcomer) return;
        const { nextStep } = TaskProxy.instance;
        // Without a next step, or with one that asks for a mission, the arrow points to the towns;
        // any other step sends the player home.
        const isHere = !nextStep || nextStep.funcType === TaskGoal.MISSION;
        GuideManager.instance.create(isHere ? new Guide_Battle_Arrow_Obj(this._ui.townList) : new Guide_Go_Home_Obj());
    }

    override onPanel(event: PanelEvent<WorldUI, unknown>): void {
        if (event.nameType === "btnTower") this.handleTower();
        else super.onPanel(event);
    }

    protected showMap(): void {
        this._map ??= new WorldMapPanel(this);
        this._map.show();
    }

    handleTower(): void {
        const area = this._ui.areaVO;
        if (area.isTowerFinish) return;
        // The battle is created in the callback of checkGroup, which is given the tower's asset
        // group.
        if (area.isFinish) AssetDict.checkGroup(ConstData.TOWER, () => void SceneManager.instance.createBattle(Location.TOWER, area));
        else ConfirmFrame.instance.create(Lang.load(MissionText.TOWER_CLOSED));
    }

    selectTown(mission: MissionVO): void {
        // Remembered because confirmRob, called later by the prompt, receives no mission.
        this._mission = mission;
        if (!mission.isOpen) return;
        // Trouble takes precedence: an open town with robbers asks about the chase and does not
        // show its preview.
        if (mission.townVO?.trouble.v === 1) PromptFrame.instance.create(Lang.load(MissionText.ASK_CHASE_ROBBERS), this.confirmRob, this);
        else {
            this._enter ??= new MissionEnterPanel();
            this._enter.initilize(mission);
        }
    }

    confirmRob(): void {
        void SceneManager.instance.createBattle(Location.ROB, this._mission);
    }

    override destroy(): void {
        this._map?.destroy();
        this._enter?.destroy();
        super.destroy();
    }
}
