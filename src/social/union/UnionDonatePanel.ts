/*
 * Carries out a donation from the tap to the thanks. The daily limit and the cost are checked
 * locally, the server answers with the guild's experience, and the merit is credited and saved
 * before the view and the other listeners are refreshed. The guild level from before the request
 * is kept, so that thank can tell whether this donation raised it.
 */
import { Lang } from "../../config/Lang";
import type { DonateInforVO } from "../../config/union/DonateInforVO";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { NeedUtils } from "../../model/good/NeedUtils";
import { creditDonation } from "../../model/union/serveUnion";
import { UnionProxy } from "../../model/union/UnionProxy";
import { ask } from "../../net/ask";
import { Union_Donate_Req } from "../../net/req/union/Union_Donate_Req";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { AUnionWindow } from "./AUnionWindow";
import { UnionDonateUI } from "./UnionDonateUI";
import { UnionText } from "./UnionText";

/** Goods become the guild's experience and the lord's merit. */
export class UnionDonatePanel extends AUnionWindow<UnionDonateUI> {
    protected override readonly view = UnionDonateUI;
    protected override readonly daily = true;
    private readonly request = new Union_Donate_Req();

    override show(): void {
        super.show();
        this._ui.refresh();
    }

    override onPanel({ nameType, data }: PanelEvent<UnionDonateUI, DonateInforVO>): void {
        if (nameType === "btnClose") this.close();
        else void this.donate(data);
    }

    private async donate(donation: DonateInforVO): Promise<void> {
        // Graying the buttons is only display here; this check is what stops a donation once the
        // day's count is used up.
        if (this._ui.mark.isFinish) return EffectManager.addPopLang(UnionText.NO_DONATIONS_LEFT);
        if (NeedUtils.isLack([donation.needVO])) return;
        // Must be read before own.exp is overwritten below, or a rise in level could not be
        // noticed.
        const { level } = UnionProxy.instance.curInfo;
        const answer = await ask(this.request, donation.id);
        if (!answer) return;
        // The answer holds the guild's new total, which replaces the old value instead of being
        // added to it.
        [UnionProxy.instance.own.exp] = answer;
        const merit = creditDonation(donation);
        await StoreProxy.instance.saveAwait();
        this._ui.refresh();
        // Sent after the save and the credit, so listeners such as the guild scene redraw from the
        // new amounts.
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        this.thank(level, () => RewardGetFrame.instance.create([merit]));
    }

    /**
     * Shows the guild's result first and hands showMerit to that frame as its callback, so the two
     * frames do not open together.
     */
    private thank(before: number, showMerit: () => void): void {
        const { level } = UnionProxy.instance.curInfo;
        // With 4 before and 5 now, the level-up text names level 5; with 4 and 4 the plain thanks
        // appear.
        if (level > before) {
            EffectManager.addScreenColor(Ink.plain, 500);
            ConfirmFrame.instance.create(
                Lang.load(UnionText.DONATED_LEVEL_UP, Ink.good, level),
                showMerit,
                null,
                false,
                "AUDIO_REWARD_FUNC",
            );
        } else ConfirmFrame.instance.create(Lang.load(UnionText.DONATED), showMerit, null, false, "AUDIO_STAR_SUCCESS");
    }
}
