/*
 * Connects the touches of the pack view and its rows to the activity's model. Claims are redrawn
 * here at once, while a purchase shows up through the REFRESH_RED_DOT listener of ActivityPanel.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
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

    /**
     * Whatever is not named here closes the window, so a new button needs its own branch before
     * the last one.
     */
    override onPanel({ nameType, data }: PanelEvent<ActivityPartyUI | ActivityPartyItem, PartyDay>): void {
        if (nameType === "btnFree") this.showTaken(ActivityProxy.instance.party.claimFree());
        else if (nameType === "btnBuy") platform.pay(this._ui.product, null);
        else if (nameType === "btnGet") this.showTaken(data.pack.claim(data.day));
        else this.close();
    }

    /**
     * A refused claim leaves the view as it is.
     */
    private showTaken(taken: boolean): void {
        if (taken) this.refresh();
    }
}
