import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { ConfirmFrame } from "../../core/ui/frames/ConfirmFrame";
import { PromptFrame } from "../../core/ui/frames/PromptFrame";
import { TipManager } from "../../core/ui/tips/TipManager";
import { openModule } from "../../home/modules";
import { WindowSet } from "../../home/WindowSet";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import type { AreaVO } from "../../model/campaign/AreaVO";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import type { MissionVO } from "../../model/campaign/MissionVO";
import { DotChecker } from "../../model/dot/DotChecker";
import { RewardUtils } from "../../model/good/RewardUtils";
import { Guide_Battle_Arrow_Obj } from "../guide/Guide_Battle_Arrow_Obj";
import { GuideManager } from "../guide/GuideManager";
import { SecretManager } from "../secret/SecretManager";
import { MissionEnterPanel } from "./MissionEnterPanel";
import { WorldMapPanel } from "./WorldMapPanel";
import { WorldUI } from "./WorldUI";

const TOWER = 2;
const TOWN_RAID = 4;

/** What the map's side buttons open; the town has the same windows. */
const WINDOWS: Record<string, string> = { btnCamp: "btnBarrack", btnDepot: "btnDepot", btnPack: "btnPack", btnPet: "btnPet" };

/** The map of one area: its towns, star boxes and signal tower. */
export class WorldPanel extends BasePanel {
    private _ui!: WorldUI;
    private _mission!: MissionVO;
    private readonly _windows = new WindowSet();
    private _map: WorldMapPanel | null = null;
    private _enter: MissionEnterPanel | null = null;

    constructor() {
        super(false);
    }

    override show(): void {
        super.show();
        this.showTown(AreaProxy.instance.curWorld);
        if (!MissionProxy.instance.getVO(103)?.isComplete) GuideManager.instance.create(new Guide_Battle_Arrow_Obj(this._ui.townList));
    }

    override layout(): void {
        super.layout();
        this._ui = new WorldUI();
        this._ui.label = "WorldUI";
        this.add(this._ui, Layers.frameLayer);
        EventManager.addListener(EventName.REFRESH_RED_DOT, this.refreshDot, this);
    }

    showTown(area: AreaVO): void {
        this._ui.initilize(area);
        this.refreshDot();
        SecretManager.instance.layout();
    }

    override onPanel({ nameType, data }: PanelEvent<unknown>): void {
        if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnWorld") this.showMap();
        else if (nameType === "btnTower") this.handleTower();
        else if (nameType === "selectTown") this.selectTown(data as MissionVO);
        else if (nameType === "selectBox") this.selectBox(data as number);
        else openModule(WINDOWS[nameType], this._windows);
    }

    private showMap(): void {
        this._map ??= new WorldMapPanel(this);
        this._map.show();
    }

    handleTower(): void {
        const area = this._ui.areaVO;
        if (area.isTowerFinish) return;
        if (area.isFinish) AssetDict.checkGroup(ConstData.TOWER, () => void SceneManager.instance.createBattle(TOWER, area));
        else ConfirmFrame.instance.create(Lang.load(257));
    }

    selectBox(index: number): void {
        const area = AreaProxy.instance.curWorld;
        const rewards = area.baseInfo.getReward(index);
        if (area.starComplete(index) && !area.starHasGet(index)) {
            area.setStarGet(index);
            RewardUtils.addMulti(rewards, true);
            this._ui.refreshBox();
        } else TipManager.instance.show("PAPER", `${Lang.load(421)}<br>${RewardUtils.concatName(rewards)}`);
    }

    selectTown(mission: MissionVO): void {
        this._mission = mission;
        if (!mission.isOpen) return;
        if (mission.townVO?.trouble.v === 1) PromptFrame.instance.create(Lang.load(506), this.confirmRob, this);
        else {
            this._enter ??= new MissionEnterPanel();
            this._enter.initilize(mission);
        }
    }

    confirmRob(): void {
        void SceneManager.instance.createBattle(TOWN_RAID, this._mission);
    }

    refreshDot(): void {
        this._ui.imgDotPack.visible = DotChecker.hasPackDot;
    }

    override destroy(): void {
        EventManager.removeListener(EventName.REFRESH_RED_DOT, this.refreshDot, this);
        this._windows.destroy();
        this._map?.destroy();
        this._enter?.destroy();
        super.destroy();
    }
}
