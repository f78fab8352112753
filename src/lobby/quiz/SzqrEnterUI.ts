/*
 * Shows the description of the quiz, the goods it may drop and the button to enter. Description
 * and goods are set once at construction, while the button depends on the tries left, so the panel
 * refreshes it on showing and after each entry.
 */
import { CommonText } from "../../config/CommonText";
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { BaseGoodItem } from "../../ui/items/BaseGoodItem";

export class SzqrEnterUI extends LayoutEUI {
    declare readonly txtDes: Label;
    declare readonly groupDrop: Box;
    declare readonly btnEnter: Button;
    declare readonly btnClose: Image;
    readonly vo = FubenProxy.instance.getVO(Dungeon.SZQR);

    constructor() {
        super("SZQR_ENTER_UI");
        this.txtDes.text = this.vo.baseInfo.des;
        this.collectDrop().forEach((id, i) => {
            const item = new BaseGoodItem();
            item.showInfo(id);
            item.x = 88 * i;
            this.groupDrop.addChild(item);
        });
        this.initBtnTouch([this.btnEnter]);
        this.initDisplayTouch([this.btnClose]);
    }

    /** Every good that may be won, once. */
    private collectDrop(): number[] {
        // The set removes repeated goods and keeps the order in which they first occur: rows with
        // 1, 2 and 2, 3 give 1, 2, 3.
        return [...new Set(this.vo.dropIDs.flatMap(id => row("drop", id).idArr))];
    }

    refreshBtn(): void {
        this.btnEnter.text = this.vo.status + Lang.load(CommonText.ENTER);
        // The gray tells the player that no try is left; the panel checks the number itself when
        // the button is pressed.
        FilterUtils.gray(this.btnEnter, this.vo.leftEnterNum <= 0);
    }
}
