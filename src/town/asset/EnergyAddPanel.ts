import { Good } from "../../config/ids/Good";
import { DailyGoal, UnionGoal } from "../../config/ids/Progress";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { GoodProxy } from "../../model/good/GoodProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { DailyProxy } from "../../model/task/DailyProxy";
import { UnionTaskProxy } from "../../model/union/UnionTaskProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AssetText } from "./AssetText";
import { EnergyAddUI } from "./EnergyAddUI";

/** Fills the energy up: a few times a day for nothing, then for premium currency. */
export class EnergyAddPanel extends WindowPanel<EnergyAddUI> implements IRender {
    protected override readonly view = EnergyAddUI;

    override layout(): void {
        super.layout();
        this.animate(true);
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
        const { free } = this._ui;
        if (this.isFull() || free.isFinish) return;
        free.add();
        this.fill();
    }

    handleMoney(): void {
        const { paid, price } = this._ui;
        if (this.isFull() || paid.isFinish) return;
        if (GoodProxy.instance.getNum(Good.INGOT) < price) {
            EffectManager.addLackText(Good.INGOT);
            return;
        }
        GoodProxy.instance.useItem(Good.INGOT, price, true);
        paid.add();
        UnionTaskProxy.instance.addProcess(UnionGoal.ENERGY);
        this.fill();
    }

    private isFull(): boolean {
        const { curEnergy, maxEnergy } = LordProxy.instance;
        const full = curEnergy.v >= maxEnergy;
        if (full) EffectManager.addPopLang(AssetText.ENERGY_FULL);
        return full;
    }

    /** A refill may go beyond the maximum. */
    private fill(): void {
        LordProxy.instance.addEnergy(LordProxy.instance.maxEnergy, true);
        DailyProxy.instance.addProcss(DailyGoal.ENERGY);
        this.close();
        EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        EffectManager.addPopLang(AssetText.ENERGY_FILLED, "AUDIO_STAR");
    }
}
