/*
 * Handles buying the pass and claiming its floors. A purchase goes to the platform and comes back
 * through handleBought, while a claim is checked against the store, carried out by the shared
 * claim function and followed by a redraw of the list. Ownership is read from the store each time,
 * so nothing has to be kept in step here.
 */
import { Product } from "../../config/ids/Product";
import { row } from "../../config/row";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import type { HellGrowVO } from "../../model/activity/HellGrowVO";
import { claim } from "../../model/claim";
import { StoreProxy } from "../../net/store/StoreProxy";
import { platform } from "../../platform/platform";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ActivityText } from "./ActivityText";
import type { HellGrowItem } from "./HellGrowItem";
import { HellGrowUI } from "./HellGrowUI";

/** The pass that pays premium currency for the floors of the tower. */
export class HellGrowPanel extends TweenPanel<HellGrowUI> {
    protected override readonly view = HellGrowUI;

    override show(): void {
        super.show();
        this._ui.refreshBuy();
    }

    override onPanel({ nameType, data }: PanelEvent<HellGrowUI | HellGrowItem, HellGrowVO>): void {
        if (nameType === "btnGet") this.claim(data);
        else if (nameType === "btnBuy") platform.pay(row("server_indent", Product.HELL_PASS), this.handleBought, this);
        else this.close();
    }

    private handleBought(): void {
        // The payment may end after the window has gone, so the view is touched only while the
        // panel is active. The effect on the screen is shown in either case.
        if (this._active) this._ui.refreshBuy();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    private claim(step: HellGrowVO): void {
        // Without the pass nothing may be claimed, even for a floor that is already reached.
        if (!StoreProxy.instance.store.isHellGrow) {
            EffectManager.addPopLang(ActivityText.PASS_FIRST);
            return;
        }
        // This is the imported function, not the method around it. A refused claim leaves the list
        // and the red dot as they are.
        if (!claim(step)) return;
        this._ui.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
