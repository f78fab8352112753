/*
 * Shows the tavern's daily offers and carries out a purchase. A panel event brings the chosen
 * offer, which goes through the shared `buy`; after a success the list is redrawn and the reward
 * floats up.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { buy } from "../../model/buy";
import type { TavernBuyVO } from "../../model/town/TavernBuyVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ANpcPage } from "../street/ANpcPage";
import { TavernBuyUI } from "./TavernBuyUI";

/** The tavern's menu: other dishes every day, each in limited numbers. */
export class TavernBuyPanel extends ANpcPage<TavernBuyUI> {
    protected override readonly view = TavernBuyUI;
    protected override readonly daily = true;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ data }: PanelEvent<TavernBuyUI, TavernBuyVO>): void {
        this.buy(data);
    }

    private buy(offer: TavernBuyVO): void {
        // A purchase that did not go through leaves the list and the messages untouched.
        if (!buy(offer)) return;
        const { reward } = offer.baseInfo;
        this._ui.scroll.refresh();
        EffectManager.addRewardText(reward.baseInfo, reward.amount, 0.5);
    }
}
