/*
 * Shows the honor tabs, hands a reward tap to the shared claim function and keeps the tab dots
 * current. Successful claims redraw the list at once but only set a flag, and closing the window
 * turns that flag into a single red dot event however many rewards were taken.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { claim } from "../../model/claim";
import { DotChecker } from "../../model/dot/DotChecker";
import type { HonorVO } from "../../model/task/HonorVO";
import { HonorUI } from "./HonorUI";

/** The achievements and what they bring. */
export class HonorPanel extends TweenPanel<HonorUI> {
    protected override readonly view = HonorUI;
    /** A reward was taken since the window opened. */
    private changed = false;

    constructor() {
        super(true, 1, "UNION_POP_BG_jpg");
        this.open_frame_hide = true;
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this.refreshDot();
        // Cleared on each opening, so a claim from an earlier visit does not make this visit's
        // close send the event.
        this.changed = false;
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_RED_DOT, this.refreshDot);
    }

    override onPanel({ nameType, data }: PanelEvent<HonorUI, HonorVO>): void {
        // Every event other than btnClose is taken as a claim, so its data must be an HonorVO.
        if (nameType === "btnClose") this.close();
        else this.claim(data);
    }

    refreshDot(): void {
        if (!this.isOpen) return;
        // Dots are indexed from 0 and the checker from 1, so the first dot asks for tab 1.
        this._ui.dots.forEach((dot, tab) => {
            dot.visible = DotChecker.hasHonorTabDot(tab + 1);
        });
    }

    private claim(honor: HonorVO): void {
        // A refused claim leaves both the list and the flag as they were.
        if (!claim(honor)) return;
        this._ui.refresh();
        this.changed = true;
    }

    override close(): void {
        super.close();
        if (this.changed) EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
}
