import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { StageVO } from "../../model/campaign/StageVO";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import type { AStageEnterUI } from "./AStageEnterUI";
import type { ASweepPanel } from "./ASweepPanel";

const ENERGY = 1002;

/** Before a battle of the map: what waits there, and the ways in. */
export abstract class AStageEnterPanel<Stage extends StageVO> extends TweenPanel {
    private _ui!: AStageEnterUI<Stage>;
    private _sweep: ASweepPanel<Stage> | null = null;

    constructor() {
        super();
        this.sound_show = "AUDIO_DONGDONG";
    }

    protected abstract newUI(): AStageEnterUI<Stage>;
    protected abstract newSweep(): ASweepPanel<Stage>;
    /** The way in is paid for. */
    protected abstract fight(stage: Stage): void;

    initilize(stage: Stage): void {
        this.show();
        this._ui.initilize(stage);
    }

    override layout(): void {
        super.layout();
        this._ui = this.newUI();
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
        if (!EquipProxy.instance.isFull && LordProxy.instance.checkEnergyUse(this._ui.cost)) this.fight(this._ui.vo);
    }

    handleSweep(): void {
        const { vo, cost } = this._ui;
        if (!vo.starFinish) return;
        if (LordProxy.instance.curEnergy.v < cost) {
            EffectManager.addLackText(ENERGY);
            return;
        }
        this._sweep ??= this.newSweep();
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
