import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SceneManager } from "../../core/scene/SceneManager";
import { EffectManager } from "../../core/ui/effects/EffectManager";
import { PromptFrame } from "../../core/ui/frames/PromptFrame";
import type { MissionVO } from "../../model/campaign/MissionVO";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { DailyProxy } from "../../model/task/DailyProxy";
import { MissionEnterUI } from "./MissionEnterUI";
import { MissionSweepPanel } from "./MissionSweepPanel";

const MISSION = 1;
const ENERGY = 1002;
const DAILY_TASK = 7;

/** Before a mission: what waits there, and the ways in. */
export class MissionEnterPanel extends TweenPanel {
    private _ui!: MissionEnterUI;
    private _sweep: MissionSweepPanel | null = null;

    constructor() {
        super();
        this.sound_show = "AUDIO_DONGDONG";
    }

    initilize(mission: MissionVO): void {
        this.show();
        this._ui.initilize(mission);
    }

    override layout(): void {
        super.layout();
        this._ui = new MissionEnterUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.handleEnter();
        else if (nameType === "btnSD") this.handleSweep();
    }

    handleEnter(): void {
        const { isDanger, isComplete } = this._ui.vo;
        if (isDanger && !isComplete) PromptFrame.instance.create(Lang.load(737), this.confirmEnter, this);
        else this.confirmEnter();
    }

    confirmEnter(): void {
        if (EquipProxy.instance.isFull || !LordProxy.instance.checkEnergyUse(DefineData.ENERGY_MISSION.v)) return;
        DailyProxy.instance.addProcss(DAILY_TASK);
        void SceneManager.instance.createBattle(MISSION, this._ui.vo);
    }

    handleSweep(): void {
        const { vo } = this._ui;
        if (!vo.starFinish) return;
        if (LordProxy.instance.curEnergy.v < DefineData.ENERGY_MISSION.v) {
            EffectManager.addLackText(ENERGY);
            return;
        }
        this._sweep ??= new MissionSweepPanel(this);
        this._sweep.initilize(vo);
    }

    refresh(): void {
        this._ui.refresh();
    }

    override destroy(): void {
        super.destroy();
        this._sweep?.destroy();
        this._sweep = null;
    }
}
