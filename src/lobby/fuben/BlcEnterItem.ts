/*
 * Draws one floor as cleared, next or locked, from its own fixed index and the count of cleared
 * floors passed to `refresh`.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { FubenText } from "./FubenText";

/** A floor of the climb. */
export class BlcEnterItem extends LayoutEUI {
    /**
     * `declare` keeps these from becoming real fields, which could wipe the parts that `super()`
     * has already bound.
     */
    declare readonly groupMain: Box;
    declare readonly imgLock: Image;
    declare readonly imgTick: Image;
    declare readonly txt: Label;

    constructor(private readonly index: number) {
        super("BLC_ENTER_ITEM");
        this.txt.text = Lang.load(FubenText.FLOOR, null, TxtUtils.convertChinaNum(index + 1));
    }

    /** Floors cleared so far. */
    refresh(cleared: number): void {
        // The index starts at 0. With 2 cleared, indexes 0 and 1 get the tick, 2 has neither mark
        // as the next floor, and 3 and 4 are locked and gray.
        this.imgLock.visible = this.index > cleared;
        this.imgTick.visible = this.index < cleared;
        FilterUtils.gray(this.groupMain, this.imgLock.visible);
    }
}
