/*
 * Opens the guild shop with a freshly filled list and handles its taps: btnClose closes, and any
 * other name counts as buying the offer that came with the event.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { buy } from "../../model/buy";
import type { UnionShopVO } from "../../model/union/UnionShopVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AUnionWindow } from "./AUnionWindow";
import { UnionShopUI } from "./UnionShopUI";

/** What the guild sells to its members. */
export class UnionShopPanel extends AUnionWindow<UnionShopUI> {
    protected override readonly view = UnionShopUI;
    protected override readonly daily = true;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<UnionShopUI, UnionShopVO>): void {
        if (nameType === "btnClose") this.close();
        else this.buy(data);
    }

    private buy(offer: UnionShopVO): void {
        // A refused purchase leaves the view as it is. After a successful one both the offers and
        // the balance are redrawn, before the reward floats up.
        if (!buy(offer)) return;
        const { reward } = offer.baseInfo;
        this._ui.refresh();
        EffectManager.addRewardText(reward.baseInfo, reward.amount, 0.5);
    }
}
