import { UnionGoal } from "../../config/ids/Progress";
import type { PanelEvent } from "../../core/PanelEvent";
import { GoodProxy } from "../../model/good/GoodProxy";
import { NeedUtils } from "../../model/good/NeedUtils";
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

    private buy({ baseInfo: { price, reward }, cur, isEmpty }: UnionShopVO): void {
        if (isEmpty || NeedUtils.isLack([price])) return;
        NeedUtils.useOne(price);
        cur.add(1);
        GoodProxy.instance.addItem(reward.id, reward.amount, true);
        UnionTaskProxy.instance.addProcess(UnionGoal.SHOP);
        this._ui.refresh();
        EffectManager.addRewardText(reward.baseInfo, reward.amount, 0.5);
    }
}
