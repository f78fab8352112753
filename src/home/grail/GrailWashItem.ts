/*
 * Shows one attribute as a name, a value with its best in brackets, and a bar scaled by their
 * ratio.
 */
import type { AttData } from "../../config/AttData";
import type { GrailAttInfo } from "../../config/GrailAttInfo";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { AttUtils } from "../../model/hero/AttUtils";

/** An attribute, and how near it is to the best that the grail can have. */
export class GrailWashItem extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly txtAtt: Label;
    declare readonly imgBar: Image;

    constructor() {
        super("GRAIL_WASH_ITEM");
    }

    initData({ id, num }: AttData, { maxNum, isPer }: GrailAttInfo): void {
        // Both numbers get the same id and isPer flag, so the value and its best are formatted
        // alike.
        const [value, best] = [num.v, maxNum].map(one => AttUtils.format(id, one, undefined, isPer));
        this.visible = true;
        this.txtName.text = `${Lang.ATT_NAME[id]}+`;
        this.txtAtt.text = `${value}（${best}）`;
        // A value of 30 with a best of 40 scales the bar to 0.75. A value above the best stops at
        // 1.
        this.imgBar.scale.x = Math.min(1, num.v / maxNum);
    }
}
