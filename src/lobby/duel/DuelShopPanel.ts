/*
 * Handles the taps in the duel shop: buying an offer and drawing new ones. In both cases the model
 * changes first and the view is brought up to date only if that succeeded.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { buy } from "../../model/buy";
import { DuelShopProxy } from "../../model/duel/DuelShopProxy";
import type { DuelShopVO } from "../../model/duel/DuelShopVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ADuelWindow } from "./ADuelWindow";
import type { DuelShopItem } from "./DuelShopItem";
import { DuelShopUI } from "./DuelShopUI";
import { flash } from "./flash";

/** What duel coins buy today. */
export class DuelShopPanel extends ADuelWindow<DuelShopUI> {
    protected override readonly view = DuelShopUI;
    protected override readonly daily = true;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<DuelShopUI | DuelShopItem, DuelShopVO>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnRefresh") void this.redraw();
        else if (nameType === "btnBuy") this.buy(data);
    }

    private buy(offer: DuelShopVO): void {
        // This calls the imported function, not the method of the same name.
        if (!buy(offer)) return;
        const { reward } = offer.baseInfo;
        // An offer that has just run out leaves the list; one with items left stays and only needs
        // its count redrawn.
        if (offer.isEmpty) this._ui.scroll.removeData(offer);
        else this._ui.scroll.refresh();
        this._ui.refresh();
        EffectManager.addRewardText(reward.baseInfo, reward.amount, 0.5);
    }

    /** Saves before showing the new offers, so that reloading the page cannot change them. */
    private async redraw(): Promise<void> {
        if (!DuelShopProxy.instance.redraw()) return;
        await StoreProxy.instance.saveAwait();
        // The window may have been closed while the save was under way.
        if (!this._active) return;
        this._ui.initilize();
        flash();
    }
}
