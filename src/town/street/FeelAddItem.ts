/*
 * Shows a gift with the favour it brings, leaving the rest to `AFoodItem`.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Lang } from "../../config/Lang";
import type { Label } from "../../engine/Label";
import { AFoodItem } from "../../ui/items/AFoodItem";
import { TownText } from "../TownText";

/** A present that NPCs like. */
export class FeelAddItem extends AFoodItem {
    declare readonly txtAdd: Label;

    constructor(data: GoodInforVO) {
        super("FEEL_ADD_ITEM", data, Lang.load(TownText.FAVOUR_GAIN, null, data.favour), { x: 8, y: 0, scale: 1 });
    }

    /**
     * Gives the base class this skin's own label, `txtAdd`, for the effect text.
     */
    protected effectLabel(): Label {
        return this.txtAdd;
    }
}
