import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import type { BasePanel } from "../../core/panel/BasePanel";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { CollectVO } from "../../model/town/CollectVO";
import { CollectUI } from "./CollectUI";

/** The rewards for heroes recorded in the book. */
export class CollectPanel extends TweenPanel {
    private _ui!: CollectUI;

    /** The book makes room while this window is open. */
    constructor(private readonly book: BasePanel) {
        super(true, 1, "UI_SCREEN_BG4_jpg");
        this.sound_show = "AUDIO_PAPER";
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this.book.setVisible(false);
    }

    override layout(): void {
        super.layout();
        this._ui = new CollectUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType, data }: PanelEvent<CollectVO>): void {
        if (nameType === "btnClose") this.close();
        else this.claim(data);
    }

    private claim({ isComplete, hasGet, status, baseInfo }: CollectVO): void {
        if (!isComplete || hasGet) return;
        status.setv(1);
        RewardUtils.addMulti(baseInfo.rewardArr, true);
        this._ui.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    override close(): void {
        super.close();
        this.book.setVisible(true);
    }
}
