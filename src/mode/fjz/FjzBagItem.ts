import type { Button } from "../../engine/Button";
import { AFjzGoodItem } from "./AFjzGoodItem";

/** An item of the bag, with a button to throw it away. */
export class FjzBagItem extends AFjzGoodItem {
    declare readonly btnRemove: Button;

    constructor() {
        super("FJZ_BAG_ITEM");
        this.initBtnTouch([this.btnRemove]);
    }
}
