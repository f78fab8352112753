import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { FarwarRewardVO } from "../../model/union/FarwarRewardVO";
import { FarwarRewardUI } from "./FarwarRewardUI";

/** The rewards for what the guild has won today. */
export class FarwarRewardPanel extends TweenPanel {
    private _ui!: FarwarRewardUI;

    override layout(): void {
        super.layout();
        this._ui = new FarwarRewardUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else this.take(data as FarwarRewardVO);
    }

    private take({ canGet, status, baseInfo }: FarwarRewardVO): void {
        if (!canGet) return;
        status.setv(1);
        RewardUtils.addMulti(baseInfo.rewardArr, true);
        this._ui.scroll.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
