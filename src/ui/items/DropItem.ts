import type { DropInforVO } from "../../config/goods/DropInforVO";
import { DropUtils } from "../../model/good/DropUtils";
import { BaseGoodItem } from "./BaseGoodItem";

/** One of the goods that a drop may give, with its chance. */
export class DropItem extends BaseGoodItem {
    constructor(private readonly index: number) {
        super();
    }

    set data(drop: DropInforVO | null) {
        this.cleanItem();
        const id = drop?.idArr[this.index];
        if (!drop || id === undefined) return;
        this.showInfo(id);
        this.showNum(`${DropUtils.countRate(id, drop)}%`);
    }
}
