/*
 * Opens the list of daily tasks and claims the rewards of the one tapped. It remembers whether
 * anything was claimed, so that the red dots are refreshed once on closing, however many tasks
 * were taken.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { claim } from "../../model/claim";
import type { UnionTaskVO } from "../../model/union/UnionTaskVO";
import { AUnionWindow } from "./AUnionWindow";
import { UnionTaskUI } from "./UnionTaskUI";

/** What members do for the guild every day. */
export class UnionTaskPanel extends AUnionWindow<UnionTaskUI> {
    protected override readonly view = UnionTaskUI;
    protected override readonly daily = true;
    private changed = false;

    override show(): void {
        super.show();
        // The panel can be shown again, so an earlier visit's claims must not count.
        this.changed = false;
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<UnionTaskUI, UnionTaskVO>): void {
        if (nameType === "btnClose") this.close();
        else this.take(data);
    }

    private take(task: UnionTaskVO): void {
        if (!claim(task)) return;
        // Fills the list again instead of just redrawing it, because a claim can change the order.
        this._ui.initilize();
        this.changed = true;
    }

    override close(): void {
        super.close();
        if (this.changed) EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
