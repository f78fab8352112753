/*
 * Keeps the energy counter at the top right of a scene up to date. It redraws on show and on
 * REFRESH_ASSET; a tap and REFILL_ENERGY both lead to onPanel, which opens the refill window.
 */
import { EventName } from "../../core/EventName";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { place } from "../../engine/Place";
import { AssetEnergyUI } from "./AssetEnergyUI";
import { EnergyAddPanel } from "./EnergyAddPanel";

/** The energy counter of the maps, which opens the refill. */
export class AssetEnergyPanel extends ScenePanel<AssetEnergyUI> {
    protected override readonly view = AssetEnergyUI;
    private refill: EnergyAddPanel | null = null;

    constructor() {
        super(false);
    }

    override layout(): void {
        super.layout();
        place(this._ui, { right: 80, top: 6 });
        this.listen(EventName.REFRESH_ASSET, this.refreshAsset);
        this.listen(EventName.REFILL_ENERGY, this.onPanel);
    }

    override show(): void {
        super.show();
        this.refreshAsset();
    }

    refreshAsset(): void {
        this._ui.refresh();
    }

    override onPanel(): void {
        // Built at the first use, then shown again.
        this.refill ??= new EnergyAddPanel();
        this.refill.show();
    }

    override destroy(): void {
        super.destroy();
        // The refill belongs to this panel and goes with it; it may never have been opened.
        this.refill?.destroy();
        this.refill = null;
    }
}
