/*
 * Turns taps in the reward window into claims. Whatever is not the close button counts as a claim
 * for the reward that the event carries.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { claim } from "../../model/claim";
import type { FarwarRewardVO } from "../../model/union/FarwarRewardVO";
import { FarwarRewardUI } from "./FarwarRewardUI";

/** The rewards for what the guild has won today. */
export class FarwarRewardPanel extends WindowPanel<FarwarRewardUI> {
    protected override readonly view = FarwarRewardUI;
    protected override readonly daily = true;

    override onPanel({ nameType, data }: PanelEvent<FarwarRewardUI, FarwarRewardVO>): void {
        if (nameType === "btnClose") this.close();
        else this.take(data);
    }

    private take(reward: FarwarRewardVO): void {
        // When claim reports false, neither the list nor the dots are touched.
        if (!claim(reward)) return;
        this._ui.scroll.refresh();
        // UnionFarwarPanel listens for this and refreshes the dot on its reward box.
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
