import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { GoodProxy } from "../../model/good/GoodProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { DailyProxy } from "../../model/task/DailyProxy";
import { UnionTaskProxy } from "../../model/union/UnionTaskProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { EnergyAddUI } from "./EnergyAddUI";

/** Fills the energy up: a few times a day for nothing, then for premium currency. */
export class EnergyAddPanel extends TweenPanel implements IRender {
    private _ui!: EnergyAddUI;

    override layout(): void {
        super.layout();
        this._ui = new EnergyAddUI();
        this.addCenter(this._ui, Layers.popLayer);
        this.animate(true);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    update(): void {
        if (this.isOpen) this._ui.showRest();
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnFree") this.handleFree();
        else if (nameType === "btnMoney") this.handleMoney();
        else this.close();
    }

    handleFree(): void {
        const { free } = this._ui;
        if (this.isFull() || free.isFinish) return;
        free.add();
        this.fill();
    }

    handleMoney(): void {
        const { paid, price } = this._ui;
        if (this.isFull() || paid.isFinish) return;
        if (GoodProxy.instance.getNum(1001) < price) {
            EffectManager.addLackText(1001);
            return;
        }
        GoodProxy.instance.useItem(1001, price, true);
        paid.add();
        UnionTaskProxy.instance.addProcess(4);
        this.fill();
    }

    private isFull(): boolean {
        const { curEnergy, maxEnergy } = LordProxy.instance;
        const full = curEnergy.v >= maxEnergy;
        if (full) EffectManager.addPopLang(181);
        return full;
    }

    /** A refill may go beyond the maximum. */
    private fill(): void {
        LordProxy.instance.addEnergy(LordProxy.instance.maxEnergy, true);
        DailyProxy.instance.addProcss(6);
        this.close();
        EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        EffectManager.addPopLang(260, "AUDIO_STAR");
    }
}
