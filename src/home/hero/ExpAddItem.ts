/*
 * Passes one good to AFoodItem with a layout name and a text made from the good's exp, and names
 * txtExp as the label for the effect.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Lang } from "../../config/Lang";
import type { Label } from "../../engine/Label";
import { AFoodItem } from "../../ui/items/AFoodItem";
import { HeroText } from "./HeroText";

/** A good that gives experience, to be chosen. */
export class ExpAddItem extends AFoodItem {
    declare readonly txtExp: Label;

    constructor(data: GoodInforVO) {
        super("EXP_ADD_ITEM", data, Lang.load(HeroText.EXP_EACH, null, data.exp), { x: 9, y: -1, scale: 0.9 });
    }

    protected effectLabel(): Label {
        return this.txtExp;
    }
}
