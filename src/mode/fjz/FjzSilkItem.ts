import type { Button } from "../../engine/Button";
import { AFjzGoodItem } from "./AFjzGoodItem";

/** A silk that can be put into a slot. */
export class FjzSilkItem extends AFjzGoodItem {
    declare readonly btnAdd: Button;

    constructor() {
        super("FJZ_SILK_ITEM");
        this.initBtnTouch([this.btnAdd]);
    }
}
