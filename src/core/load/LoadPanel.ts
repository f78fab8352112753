import { Layers } from "../Layers";
import type { PanelEvent } from "../PanelEvent";
import { BasePanel } from "../panel/BasePanel";
import { LoadUI } from "./LoadUI";

/** Covers the screen while resources load. */
export class LoadPanel extends BasePanel {
    private _ui!: LoadUI;

    constructor(
        alpha: number,
        private readonly retry: () => void,
    ) {
        super(true, alpha);
    }

    override layout(): void {
        super.layout();
        this._ui = new LoadUI();
        this.addCenter(this._ui, Layers.topLayer);
    }

    onProgress(tip: string, loaded: number, total: number): void {
        this._ui.onProgress(tip, loaded, total);
    }

    showFailure(): void {
        this._ui.groupFail.visible = true;
    }

    override onPanel(event: PanelEvent): void {
        if (event.nameType !== "btnRetry") return;
        this._ui.groupFail.visible = false;
        this.retry();
    }
}
