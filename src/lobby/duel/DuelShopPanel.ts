import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { DuelShopProxy } from "../../model/duel/DuelShopProxy";
import type { DuelShopVO } from "../../model/duel/DuelShopVO";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import { NeedUtils } from "../../model/good/NeedUtils";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ADuelWindow } from "./ADuelWindow";
import { DuelShopUI } from "./DuelShopUI";
import { DUEL_MARKS, PREMIUM } from "./duelIds";
import { flash } from "./flash";

/** What duel coins buy today. */
export class DuelShopPanel extends ADuelWindow {
    private _ui!: DuelShopUI;

    override layout(): void {
        super.layout();
        this._ui = new DuelShopUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnRefresh") this.redraw();
        else if (nameType === "btnBuy") this.buy(data as DuelShopVO);
    }

    private buy(offer: DuelShopVO): void {
        const { price, reward } = offer.baseInfo;
        if (offer.isEmpty || NeedUtils.isLack([price])) return;
        NeedUtils.useOne(price);
        offer.cur.add(1);
        GoodProxy.instance.addItem(reward.id, reward.amount, true);
        if (offer.isEmpty) this._ui.scroll.removeData(offer);
        else this._ui.scroll.refresh();
        this._ui.refresh();
        EffectManager.addRewardText(reward.baseInfo, reward.amount, 0.5);
    }

    private redraw(): void {
        const redraws = MarkProxy.instance.getVO(DUEL_MARKS.redraws)!;
        if (redraws.isFinish || !GoodUtils.checkUse(PREMIUM, this._ui.price)) return;
        DuelShopProxy.instance.dailyRefresh();
        redraws.add();
        this._ui.initilize();
        flash();
    }
}
