/*
 * Stands between AssetLoader and the view with the bar: progress goes down to LoadUI, button taps
 * come back up as the retry and leave callbacks. AssetLoader shows the panel before it passes
 * progress or a failure, as both write straight to the view.
 */
import { place } from "../../engine/Place";
import { Layers } from "../Layers";
import type { PanelEvent } from "../PanelEvent";
import { BasePanel } from "../panel/BasePanel";
import { LoadUI } from "./LoadUI";

/** Covers the screen while resources load. */
export class LoadPanel extends BasePanel<LoadUI> {
    protected override readonly view = LoadUI;
    /** Stage units below the middle. */
    centerY = 0;

    constructor(
        alpha: number,
        private readonly retry: () => void,
        private readonly leave: (() => void) | null,
    ) {
        super(true, alpha);
    }

    protected override place(view: LoadUI): void {
        view.groupPlate.visible = this._alpha > 0;
        this.addCenter(view, Layers.callLayer);
        place(view, { centerX: 0, centerY: this.centerY });
    }

    onProgress(tip: string, loaded: number, total: number): void {
        this._ui.onProgress(tip, loaded, total);
    }

    /** Shows the retry and back buttons in place of the tips. */
    showFailure(): void {
        this._ui.groupFail.visible = true;
        this._ui.txtTip.visible = false;
        this._ui.btnBack.visible = this.leave !== null;
    }

    override onPanel(event: PanelEvent<LoadUI>): void {
        // Undone before the callback runs, as a retry can show this view again and leaving
        // destroys the panel.
        this._ui.groupFail.visible = false;
        this._ui.txtTip.visible = true;
        // The other button is hidden when there is no leave callback.
        if (event.nameType === "btnRetry") this.retry();
        else this.leave?.();
    }
}
