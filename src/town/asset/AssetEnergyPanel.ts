import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { place } from "../../engine/Place";
import { AssetEnergyUI } from "./AssetEnergyUI";
import { EnergyAddPanel } from "./EnergyAddPanel";

/** The energy counter of the maps, which opens the refill. */
export class AssetEnergyPanel extends BasePanel<AssetEnergyUI> {
    protected override readonly view = AssetEnergyUI;
    private refill: EnergyAddPanel | null = null;

    constructor() {
        super(false);
    }

    protected override place(): void {
        this.add(this._ui, Layers.frameLayer);
    }

    override layout(): void {
        super.layout();
        place(this._ui, { right: 80, top: 6 });
        this.listen(EventName.REFRESH_ASSET, this.refreshAsset);
    }

    override show(): void {
        super.show();
        this.refreshAsset();
    }

    refreshAsset(): void {
        this._ui.refresh();
    }

    override onPanel(): void {
        this.refill ??= new EnergyAddPanel();
        this.refill.show();
    }

    override destroy(): void {
        super.destroy();
        this.refill?.destroy();
        this.refill = null;
    }
}
