import { Counter } from "../../config/ids/Counter";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import { RewardUtils } from "../../model/good/RewardUtils";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { platform } from "../../platform/platform";
import { ActivityPanel } from "./ActivityPanel";
import type { ActivityPartyItem, PartyDay } from "./ActivityPartyItem";
import { ActivityPartyUI } from "./ActivityPartyUI";

/** Packs to be bought day by day, and a present for everybody. */
export class ActivityPartyPanel extends ActivityPanel<ActivityPartyUI> {
    protected override readonly view = ActivityPartyUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    protected override place(): void {
        this.add(this._ui, Layers.popLayer);
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ nameType, data }: PanelEvent<ActivityPartyUI | ActivityPartyItem, PartyDay>): void {
        if (nameType === "btnFree") this.takeFree();
        else if (nameType === "btnBuy") platform.pay(this._ui.product, null);
        else if (nameType === "btnGet") this.claim(data);
        else this.close();
    }

    private takeFree(): void {
        if (MarkProxy.instance.isFinish(Counter.PARTY_GIFT)) return;
        MarkProxy.instance.addValue(Counter.PARTY_GIFT);
        RewardUtils.addMulti(ActivityProxy.instance.party.freeReward, true);
        this.refresh();
    }

    private claim({ pack, day }: PartyDay): void {
        if (pack.isDayGet(day) || !pack.canDayGet(day)) return;
        pack.setDayGet(day);
        RewardUtils.addMulti(pack.baseInfo.getReward(day - 1)!, true);
        this.refresh();
    }
}
