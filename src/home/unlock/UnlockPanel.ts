/*
 * Shows the unlock list and hands out its presents. Presses reach onPanel by name, and a press on
 * an item brings its entry along as data. A successful claim updates the red dots, shows the
 * reward and then either refreshes the list or hides the window.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { claim } from "../../model/claim";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import type { UnlockVO } from "../../model/unlock/UnlockVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { UnlockItem } from "./UnlockItem";
import { UnlockUI } from "./UnlockUI";

/** What the tower opens floor by floor, with a present for each feature. */
export class UnlockPanel extends TweenPanel<UnlockUI> {
    protected override readonly view = UnlockUI;

    override show(): void {
        super.show();
        // Filled on every show, so changes made since the last one appear.
        this._ui.refresh();
    }

    override layout(): void {
        super.layout();
        this._ui.label = "UnlockUI";
    }

    override onPanel({ nameType, data }: PanelEvent<UnlockUI | UnlockItem, UnlockVO>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnGet") this.claim(data);
    }

    private claim(feature: UnlockVO): void {
        // A refused claim ends here, before any reward text or refresh.
        if (!claim(feature, false)) return;
        const { id, amount } = feature.baseInfo.rewardVO;
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        EffectManager.addRewardText(id, amount);
        // Having nothing to take now is a weaker state than having taken all: the event goes out
        // in the first case, but only the second hides the window.
        if (!UnlockProxy.instance.canGet) EventManager.dispatchPanelEvent(this._ui, "nothingLeft");
        if (UnlockProxy.instance.isAllGet) this.setVisible(false);
        else this._ui.refresh();
    }
}
