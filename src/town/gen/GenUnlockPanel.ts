/*
 * Helps one errand for a price, one step for each call from the tap component. A refused step
 * stops the tap, a normal step redraws the panel and the item on the board, and the step that
 * brings rewards stops the tap, saves, closes the panel and shows them. The panel holds the
 * board's item and not just its errand, so the board stays in step behind it.
 */
import type { LongTapCompt } from "../../core/comp/LongTapCompt";
import { EventName } from "../../core/EventName";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { RewardVO } from "../../model/good/RewardVO";
import { helpPaid } from "../../model/town/runErrand";
import { StoreProxy } from "../../net/store/StoreProxy";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import type { GenItem } from "./GenItem";
import { GenUnlockUI } from "./GenUnlockUI";

/** Helps with an errand for a price, step by step or for as long as the button is held. */
export class GenUnlockPanel extends TweenPanel<GenUnlockUI> {
    protected override readonly view = GenUnlockUI;
    private item!: GenItem;

    initilize(item: GenItem): void {
        this.item = item;
        this.show();
        this._ui.initilize(item.vo!);
    }

    override layout(): void {
        super.layout();
        this._ui.tap.setFunc(this.handleOK, this);
        this.listen(EventName.REFRESH_QUICK, this._ui.refresh, this._ui);
    }

    private handleOK(tap: LongTapCompt): void {
        const { vo } = this._ui;
        const rewards = helpPaid(vo);
        // Compared with false itself because there are three outcomes: false is a refusal, a list
        // of rewards ends the errand, and any other empty result is a step that went through.
        if (rewards === false) {
            tap.stop();
            return;
        }
        if (rewards) {
            // Stopped before the save begins, so that a button still held down pays for no further
            // step while finish is waiting.
            tap.stop();
            void this.finish(rewards);
            return;
        }
        this._ui.refresh();
        this.item.refresh(false);
        SoundManager.audio.play("AUDIO_STAR_SUCCESS");
    }

    private async finish(rewards: RewardVO[]): Promise<void> {
        await StoreProxy.instance.saveAwait();
        // If the panel has gone during the save, neither the item nor the reward frame is touched.
        if (!this._active) return;
        this.setVisible(false);
        this.item.refresh(false);
        RewardGetFrame.instance.create(rewards);
    }

    override destroy(): void {
        if (this._active) this._ui.tap.destroy();
        super.destroy();
    }
}
