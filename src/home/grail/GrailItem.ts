/*
 * Draws one grail in the bag's grid, with its wearer's name if it is worn. The constructor sets up
 * touch and the icon's effect once, while showData() rewrites whatever depends on the grail.
 */
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { GrailVO } from "../../model/grail/GrailVO";
import { FlowEffect } from "../../ui/effects/FlowEffect";
import { withLevel } from "../../ui/tips/withLevel";

/** A grail in the bag's grid. */
export class GrailItem extends AScrollItem<GrailVO> {
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly imgOwner: Image;
    declare readonly txtOwner: Label;

    constructor() {
        super("GRAIL_ITEM");
        setTouch(this, "self");
        new FlowEffect(this.imgIcon, 5, 10, true);
    }

    protected override showData({ baseInfo, level, owner }: GrailVO): void {
        this.imgIcon.source = baseInfo.icon;
        this.txtName.text = withLevel(baseInfo.name, level.v);
        this.txtName.textColor = ConstData.COLOR[baseInfo.quality];
        this.imgOwner.visible = this.txtOwner.visible = !!owner;
        // Emptied as well as hidden when there is no wearer, so no earlier name remains if the
        // item is given another grail.
        this.txtOwner.text = owner?.roleInfo.name ?? "";
    }
}
