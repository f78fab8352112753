/*
 * Shows the energy counter, taking its text from the same function as the top bar, so that both
 * read alike.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Label } from "../../engine/Label";
import { energyText } from "./AssetTopUI";

export class AssetEnergyUI extends LayoutEUI {
    declare readonly btnEnergy: Box;
    declare readonly txtEnergy: Label;

    constructor() {
        super("ASSET_ENERGY_UI");
        this.initDisplayTouch([this.btnEnergy]);
    }

    refresh(): void {
        this.txtEnergy.text = energyText();
    }
}
