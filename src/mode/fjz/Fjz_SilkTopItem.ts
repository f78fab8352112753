import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { FjzGoodVO } from "./FjzGoodVO";
import { showSilk } from "./showSilk";

/** A slot for a silk over the list of those that the bag holds. */
export class Fjz_SilkTopItem extends LayoutEUI {
    declare readonly imgNone: Image;
    declare readonly imgKuang: Image;
    declare readonly txtName: Label;
    data: FjzGoodVO | null = null;

    constructor() {
        super("FJZ_SILK_TOP_ITEM");
        this.eventMode = "static";
    }

    initData(silk: FjzGoodVO | null): void {
        this.data = silk;
        showSilk(silk, this.imgNone, this.imgKuang, this.txtName);
    }
}
