import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { HellGrowVO } from "../../model/activity/HellGrowVO";
import { RewardUtils } from "../../model/good/RewardUtils";
import { RewardVO } from "../../model/good/RewardVO";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { platform } from "../../platform/platform";
import { EffectManager } from "../../ui/effects/EffectManager";
import { HellGrowUI } from "./HellGrowUI";

const PASS = 59;

/** The pass that pays premium currency for the floors of the tower. */
export class HellGrowPanel extends TweenPanel {
    private _ui!: HellGrowUI;

    override show(): void {
        super.show();
        this._ui.refreshBuy();
    }

    override layout(): void {
        super.layout();
        this._ui = new HellGrowUI();
        this.add(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType, data }: PanelEvent<HellGrowVO>): void {
        if (nameType === "btnGet") this.claim(data);
        else if (nameType === "btnBuy") platform.pay(IndentProxy.instance.getInfo(PASS)!, this.handleBought, this);
        else this.close();
    }

    private handleBought(): void {
        if (this._active) this._ui.refreshBuy();
        EffectManager.addScreenColor(0xffffff, 500, "AUDIO_STAR");
    }

    private claim({ isOpen, hasGet, status, baseInfo }: HellGrowVO): void {
        if (!StoreProxy.instance.store.isHellGrow) {
            EffectManager.addPopText("购买魔界战令后方可领取奖励！");
            return;
        }
        if (!isOpen || hasGet) return;
        status.setv(1);
        RewardUtils.addMulti([new RewardVO(1001, baseInfo.reward.v)], true);
        this._ui.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
