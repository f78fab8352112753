/*
 * Leads from the preview of a battle to the fight or to a sweep. `initilize` shows the stage and
 * prepares its battle, and the buttons then work on the stage held by the view. A fight passes an
 * optional warning, a first check of bag and energy, and a callback that pays when the battle is
 * entered. The sweep panel is made on first use and reused for later stages.
 */
import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import type { StageVO } from "../../model/campaign/StageVO";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { MissionText } from "../MissionText";
import type { AStageEnterUI } from "./AStageEnterUI";
import type { ASweepPanel } from "./ASweepPanel";

/** The preview of a battle of the map, with the buttons to fight or sweep. */
export abstract class AStageEnterPanel<Stage extends StageVO> extends TweenPanel<AStageEnterUI<Stage>> {
    protected abstract readonly location: Location;
    private _sweep: ASweepPanel<Stage> | null = null;

    constructor() {
        super();
        this.sound_show = "AUDIO_DONGDONG";
    }

    protected abstract newSweep(): ASweepPanel<Stage>;

    override layout(): void {
        super.layout();
        // Assets such as energy can change while the panel is open, and the view has to follow.
        this.listen(EventName.REFRESH_ASSET, this.refresh);
    }

    initilize(stage: Stage): void {
        // The panel has to be shown before its view is filled.
        this.show();
        this._ui.initilize(stage);
        SceneManager.instance.prepareBattle(this.location, stage);
    }

    override onPanel({ nameType }: PanelEvent<AStageEnterUI<Stage>>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.handleEnter();
        else if (nameType === "btnSD") this.handleSweep();
    }

    handleEnter(): void {
        const { isDanger, isComplete } = this._ui.vo;
        // The danger flag is set when the map is built, so it may outlast a victory; the second
        // test keeps a won battle from being warned about.
        if (isDanger && !isComplete) PromptFrame.instance.create(Lang.load(MissionText.ASK_DANGEROUS), this.confirmEnter, this);
        else this.confirmEnter();
    }

    confirmEnter(): void {
        const { vo } = this._ui;
        // Stops before anything is loaded or paid if the equipment is full or the energy is short.
        if (EquipProxy.instance.isFull || !LordProxy.instance.hasEnergy(vo.energy)) return;
        void SceneManager.instance.enterBattle(this.location, vo, () => {
            // Payment waits for this callback instead of the button. If it fails, the fight is not
            // counted and the callback returns false.
            if (!LordProxy.instance.checkEnergyUse(vo.energy)) return false;
            vo.countFights(1);
            return true;
        });
    }

    handleSweep(): void {
        const { vo } = this._ui;
        // Tests the stars again, although the view already hides the button without them.
        if (!vo.starFinish || !LordProxy.instance.hasEnergy(vo.energy)) return;
        this._sweep ??= this.newSweep();
        this._sweep.initilize(vo);
    }

    refresh(): void {
        this._ui.refresh();
    }

    override destroy(): void {
        super.destroy();
        // The panel may not exist, as it is created by the first sweep.
        this._sweep?.destroy();
        this._sweep = null;
    }
}
