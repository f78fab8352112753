/*
 * Refills the lord's energy in one step, either through a free use or by paying. A tap reaches
 * onPanel, which picks a handler; both handlers rule out full energy first, then try their refill
 * from the model, and on success end in the same closing step. While the window is open, update
 * keeps the countdown text current.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { LordProxy } from "../../model/lord/LordProxy";
import { buyRefill, refillFree } from "../../model/lord/refill";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AssetText } from "./AssetText";
import { EnergyAddUI } from "./EnergyAddUI";

/** Fills the energy up: a few times a day for nothing, then for premium currency. */
export class EnergyAddPanel extends WindowPanel<EnergyAddUI> implements IRender {
    protected override readonly view = EnergyAddUI;
    protected override readonly daily = true;

    override layout(): void {
        super.layout();
        this.animate("always");
    }

    update(): void {
        if (this.isOpen) this._ui.showRest();
    }

    override onPanel({ nameType }: PanelEvent<EnergyAddUI>): void {
        if (nameType === "btnFree") this.handleFree();
        else if (nameType === "btnMoney") this.handleMoney();
        else this.close();
    }

    handleFree(): void {
        // With full energy refillFree is not called at all. If it returns a falsy value, the
        // window simply stays open.
        if (!this.isFull() && refillFree()) this.fill();
    }

    handleMoney(): void {
        if (!this.isFull() && buyRefill()) this.fill();
    }

    /**
     * Not a pure test: it also pops up the message when energy is full, so call it once per tap.
     * Energy above the maximum, such as 120 of 100, counts as full too.
     */
    private isFull(): boolean {
        const { curEnergy, maxEnergy } = LordProxy.instance;
        const full = curEnergy.v >= maxEnergy;
        if (full) EffectManager.addPopLang(AssetText.ENERGY_FULL);
        return full;
    }

    private fill(): void {
        this.close();
        EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        EffectManager.addPopLang(AssetText.ENERGY_FILLED, "AUDIO_STAR");
    }
}
