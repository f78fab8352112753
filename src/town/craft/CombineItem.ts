/*
 * Shows one recipe as a row of a scrolling list. The row looks up the good with the recipe's id
 * and draws that, and the selection is nothing more than the visibility of its marker image.
 */
import type { CombineInforVO } from "../../config/goods/CombineInforVO";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { GoodProxy } from "../../model/good/GoodProxy";
import { showGood } from "../../ui/faces";

/** What a recipe makes. */
export class CombineItem extends AScrollItem<CombineInforVO> {
    declare readonly imgSelect: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;

    constructor() {
        super("COMBINE_ITEM");
        setTouch(this, "self");
    }

    protected override showData({ id }: CombineInforVO): void {
        showGood(this, GoodProxy.instance.row(id));
    }

    /**
     * The marker holds the state itself, so there is no second flag to keep in step with it.
     */
    override get selected(): boolean {
        return this.imgSelect.visible;
    }
    override set selected(on: boolean) {
        this.imgSelect.visible = on;
    }
}
