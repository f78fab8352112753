/*
 * Hands out the gift for a first purchase, or leads to the mall if nothing has been bought yet.
 * The gift is taken first and presented afterwards, with a dialogue in between when a hero is part
 * of it. Taking it can end this window, so the presentation relies on shared frames and not on the
 * view.
 */
import { Hero } from "../../config/ids/Hero";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import type { PanelEvent } from "../../core/PanelEvent";
import { takeFirstPayGift } from "../../model/pay/takeFirstPayGift";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { WindowSet } from "../WindowSet";
import { ActivityPanel } from "./ActivityPanel";
import { ActivityText } from "./ActivityText";
import { PayFirstUI } from "./PayFirstUI";

/** A hero and more for whoever has bought anything at all. */
export class PayFirstPanel extends ActivityPanel<PayFirstUI> {
    protected override readonly view = PayFirstUI;
    protected override readonly leaps = true;
    private readonly windows = new WindowSet();

    override show(): void {
        super.show();
        this.refresh();
    }

    override onPanel({ nameType }: PanelEvent<PayFirstUI>): void {
        if (nameType === "btnGet") this.handleGet();
        else if (nameType === "btnMall") void this.openMall();
        else this.close();
    }

    private async openMall(): Promise<void> {
        // Hidden and not destroyed, because the mall belongs to this window's set and would be
        // destroyed with it. If the mall does not open, this window stays visible.
        if (await this.windows.open("MallPanel")) this.setVisible(false);
    }

    handleGet(): void {
        const gift = takeFirstPayGift();
        // Nothing was handed out, so there is nothing to redraw or present.
        if (!gift) return;
        this.refresh();
        // Uses only the gift and a shared frame, so it can still run when this window no longer
        // exists.
        const show = (): void => RewardGetFrame.instance.create(gift.rewards);
        if (!gift.hasHero) {
            show();
            return;
        }
        // The dialogue outlives this window, which is destroyed with its button.
        const { dialogIcon, name } = row("role", Hero.ZHAO_YUN);
        // The dialogue takes its icon, name, a number and the text as one string joined by
        // ampersands, and the rewards follow from its callback.
        DialogFrame.instance.createOne([dialogIcon, name, 1, Lang.load(ActivityText.FIRST_GIFT_HERO)].join("&"), show);
    }

    override destroy(): void {
        super.destroy();
        this.windows.destroy();
    }
}
