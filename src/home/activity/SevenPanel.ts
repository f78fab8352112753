/*
 * Runs the window of the goals: it passes claims to the model, has the list rebuilt after a
 * success and keeps the time left up to date. The flag changed collects successful claims from
 * show() to close(), so that the red dots are refreshed once on closing, however many rewards were
 * taken.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { claim } from "../../model/claim";
import { SevenProxy } from "../../model/task/SevenProxy";
import type { SevenVO } from "../../model/task/SevenVO";
import type { SevenItem } from "./SevenItem";
import { SevenUI } from "./SevenUI";

/** The goals of the first seven days. */
export class SevenPanel extends TweenPanel<SevenUI> implements IRender {
    protected override readonly view = SevenUI;
    protected override readonly daily = true;
    /** A reward was taken since the window opened. */
    private changed = false;

    override show(): void {
        super.show();
        this._ui.initilize();
        this.changed = false;
    }

    override layout(): void {
        super.layout();
        this.animate("always");
    }

    update(): void {
        // The view is touched only while the window is open.
        if (this.isOpen) this._ui.showTime();
    }

    override onPanel({ nameType, data }: PanelEvent<SevenUI | SevenItem, SevenVO>): void {
        if (nameType === "btnGet") this.claim(data);
        else this.close();
    }

    private claim(goal: SevenVO): void {
        // The time is checked first, so claim() is not even tried once the activity is over. A
        // refused claim leaves list and flag as they are.
        if (SevenProxy.instance.markVO.isFinish || !claim(goal)) return;
        this._ui.initilize();
        this.changed = true;
    }

    override close(): void {
        super.close();
        if (this.changed) EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
