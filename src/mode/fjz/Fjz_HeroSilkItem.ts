/*
 * Shows one silk, or the empty state for null, by handing its parts to showSilk; the silk itself
 * is not kept here.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { FjzGoodVO } from "./FjzGoodVO";
import { showSilk } from "./showSilk";

/** A slot for a silk in the hero's window. */
export class Fjz_HeroSilkItem extends LayoutEUI {
    declare readonly groupNone: Box;
    declare readonly imgKuang: Image;
    declare readonly txtName: Label;

    constructor() {
        super("FJZ_HERO_SILK_ITEM");
        // Pixi sends pointer events to a static object, which the tap listener of the window
        // relies on.
        this.eventMode = "static";
    }

    initData(silk: FjzGoodVO | null): void {
        showSilk(silk, this.groupNone, this.imgKuang, this.txtName);
    }
}
