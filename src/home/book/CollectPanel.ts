/*
 * Opens the collection rewards over the book and passes claims to the model. The book is hidden in
 * show() and brought back in close(), so the two must stay paired, or the player would be left
 * without the book.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import type { BasePanel } from "../../core/panel/BasePanel";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { claim } from "../../model/claim";
import type { CollectVO } from "../../model/town/CollectVO";
import { CollectUI } from "./CollectUI";

/** The rewards for heroes recorded in the book. */
export class CollectPanel extends TweenPanel<CollectUI> {
    protected override readonly view = CollectUI;

    /** `book` is hidden while this window is open. */
    constructor(private readonly book: BasePanel) {
        super(true, 1, "UI_SCREEN_BG4_jpg");
        this.sound_show = "AUDIO_PAPER";
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this.book.setVisible(false);
    }

    override onPanel({ nameType, data }: PanelEvent<CollectUI, CollectVO>): void {
        if (nameType === "btnClose") this.close();
        else this.claim(data);
    }

    private claim(reward: CollectVO): void {
        if (!claim(reward)) return;
        // Only the list is handed over again, without the reset that initilize() does on opening.
        // The counts above it do not depend on claims.
        this._ui.refresh();
        // The book listens for this event as well and updates its own dot.
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    override close(): void {
        super.close();
        this.book.setVisible(true);
    }
}
