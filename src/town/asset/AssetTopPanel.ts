/*
 * Runs the currency bar: it redraws the amounts on show and on REFRESH_ASSET, and opens the window
 * that WAYS names for the tapped button. The windows are held in a WindowSet, which is destroyed
 * along with the bar.
 */
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { WindowSet } from "../../home/WindowSet";
import { UnlockManager } from "../../model/unlock/UnlockManager";
import { AssetTopUI } from "./AssetTopUI";

/** The window that each currency opens. */
const WAYS: Record<string, string> = { btnGold: "GoldAddPanel", btnEnergy: "EnergyAddPanel", btnMoney: "MallPanel" };

/** The bar with gold, premium currency and energy; a tap brings more of them. */
export class AssetTopPanel extends ScenePanel<AssetTopUI> {
    protected override readonly view = AssetTopUI;
    private readonly windows = new WindowSet();

    constructor() {
        super(false);
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_ASSET, this.refreshAsset);
        // Goes straight to the energy window, since this event names no button to look up.
        this.listen(EventName.REFILL_ENERGY, () => void this.windows.open(WAYS.btnEnergy));
    }

    override show(): void {
        super.show();
        this.refreshAsset();
    }

    refreshAsset(): void {
        this._ui.refresh();
    }

    override onPanel({ nameType }: PanelEvent<AssetTopUI>): void {
        // Just the money button depends on this unlock; gold and energy open without it.
        if (nameType === "btnMoney" && !UnlockManager.isPayOpen(true)) return;
        // The button's name is the key, so a new button needs its entry in WAYS.
        void this.windows.open(WAYS[nameType]);
    }

    override destroy(): void {
        super.destroy();
        this.windows.destroy();
    }
}
