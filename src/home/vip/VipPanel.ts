/*
 * Answers the two buttons of the VIP page: one claims the gift of the level on display, the other
 * leads to the mall. The gift comes from curVO of the view, so it is the level the player has
 * paged to, not necessarily the one he has reached.
 */
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { claim } from "../../model/claim";
import type { VipVO } from "../../model/pay/VipVO";
import { UnlockManager } from "../../model/unlock/UnlockManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { WorkPage } from "../daily/WorkPage";
import { WindowSet } from "../WindowSet";
import { VipText } from "./VipText";
import { VipUI } from "./VipUI";

/** The page of the VIP levels. */
export class VipPanel extends WorkPage<VipUI> {
    protected override readonly view = VipUI;
    private readonly windows = new WindowSet();

    override onPanel({ nameType }: PanelEvent<VipUI>): void {
        if (nameType === "btnGet") this.claim(this._ui.curVO);
        else if (nameType === "btnPay") void this.openMall();
    }

    private claim(gift: VipVO): void {
        // Leaves before the claim, so a gift already taken does not bring up the message about a
        // low level.
        if (gift.hasGet) return;
        if (!claim(gift)) {
            EffectManager.addPopText(Lang.load(VipText.LEVEL_TOO_LOW, Ink.accent, gift.baseInfo.id));
            return;
        }
        this._ui.refreshGet();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    private async openMall(): Promise<void> {
        // Hides the work window only after the mall reports that it opened; if paying is closed or
        // the opening fails, the player stays here.
        if (UnlockManager.isPayOpen(true) && (await this.windows.open("MallPanel"))) this.work.setVisible(false);
    }

    override destroy(): void {
        super.destroy();
        // The set was created by this page, so it ends with it.
        this.windows.destroy();
    }
}
