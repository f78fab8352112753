/*
 * Shows the medicines in a scrolling list that allows several choices, and offers the chosen ones
 * as selectList. The OK button follows the list's change event.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { FjzGoodVO } from "./FjzGoodVO";
import { FjzMedItem } from "./FjzMedItem";
import { newGoodList } from "./newGoodList";

export class FjzMedUI extends LayoutEUI {
    declare readonly btnOK: Button;
    declare readonly btnClose: Image;
    private readonly scroll = newGoodList(FjzMedItem, 110, 335);

    constructor() {
        super("FJZ_MED_UI");
        const { list } = this.scroll;
        list.chooseSeveral();
        list.on("change", () => {
            this.btnOK.enabled = list.selectedIndices.length > 0;
        });
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnOK]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(goods: readonly FjzGoodVO[]): void {
        this.scroll.reset();
        // A copy, so the list does not share the caller's array.
        this.scroll.dataList = [...goods];
        // A new showing starts with nothing chosen, so OK waits for the first change.
        this.btnOK.enabled = false;
    }

    get selectList(): FjzGoodVO[] {
        return this.scroll.list.selectedItems;
    }
}
