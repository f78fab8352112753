import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { EffectManager } from "../../core/ui/effects/EffectManager";
import { openModule } from "../../home/modules";
import { WindowSet } from "../../home/WindowSet";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { ClslEnterUI } from "./ClslEnterUI";
import { canPay } from "./checkEntry";
import { enterBattle } from "./enterBattle";

const BATTLE = 110;

/** The trial of the pets; a victory pays for it. */
export class ClslEnterPanel extends TweenPanel {
    private _ui!: ClslEnterUI;
    private readonly _windows = new WindowSet();

    constructor() {
        super();
        this.sound_show = null;
    }

    override layout(): void {
        super.layout();
        this._ui = new ClslEnterUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.handleEnter();
        else if (nameType === "btnPet") openModule("btnPet", this._windows);
    }

    private handleEnter(): void {
        const dungeon = FubenProxy.instance.getVO(12);
        if (!LordProxy.instance.vo.pet.hasBattlePet) EffectManager.addPopLang(811);
        else if (dungeon.leftEnterNum <= 0) EffectManager.addPopLang(418);
        else if (dungeon.isFree || canPay(dungeon.enterPrice)) void enterBattle(BATTLE, this._ui.curItem.info);
    }

    override destroy(): void {
        super.destroy();
        this._windows.destroy();
    }
}
