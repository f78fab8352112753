/*
 * Keeps the selected state in the visibility of the tick image itself, so there is no second flag
 * to hold in step.
 */
import type { Image } from "../../engine/Image";
import { AFjzGoodItem } from "./AFjzGoodItem";

/** A medicine with a checkbox. */
export class FjzMedItem extends AFjzGoodItem {
    declare readonly imgChoose: Image;

    constructor() {
        super("FJZ_MED_ITEM");
    }

    override get selected(): boolean {
        return this.imgChoose.visible;
    }
    override set selected(chosen: boolean) {
        this.imgChoose.visible = chosen;
    }
}
