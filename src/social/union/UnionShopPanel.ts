import { UnionGoal } from "../../config/ids/Progress";
import type { PanelEvent } from "../../core/PanelEvent";
import { buy } from "../../model/buy";
import type { UnionShopVO } from "../../model/union/UnionShopVO";
import { UnionTaskProxy } from "../../model/union/UnionTaskProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AUnionWindow } from "./AUnionWindow";
import { UnionShopUI } from "./UnionShopUI";

/** What the guild sells to its members. */
export class UnionShopPanel extends AUnionWindow<UnionShopUI> {
    protected override readonly view = UnionShopUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<UnionShopUI>): void {
        if (nameType === "btnClose") this.close();
        else this.buy(data as UnionShopVO);
    }

    private buy(offer: UnionShopVO): void {
        if (!buy(offer)) return;
        const { reward } = offer.baseInfo;
        UnionTaskProxy.instance.addProcess(UnionGoal.SHOP);
        this._ui.refresh();
        EffectManager.addRewardText(reward.baseInfo, reward.amount, 0.5);
    }
}
