import { DailyGoal } from "../../config/ids/Progress";
import type { PanelEvent } from "../../core/PanelEvent";
import { buy } from "../../model/buy";
import { DailyProxy } from "../../model/task/DailyProxy";
import type { TavernBuyVO } from "../../model/town/TavernBuyVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ANpcPage } from "../street/ANpcPage";
import { TavernBuyUI } from "./TavernBuyUI";

/** The tavern's menu: other dishes every day, each in limited numbers. */
export class TavernBuyPanel extends ANpcPage<TavernBuyUI> {
    protected override readonly view = TavernBuyUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ data }: PanelEvent<TavernBuyUI>): void {
        this.buy(data as TavernBuyVO);
    }

    private buy(offer: TavernBuyVO): void {
        if (!buy(offer)) return;
        const { reward } = offer.baseInfo;
        DailyProxy.instance.addProcss(DailyGoal.TAVERN);
        this._ui.scroll.refresh();
        EffectManager.addRewardText(reward.baseInfo, reward.amount, 0.5);
    }
}
