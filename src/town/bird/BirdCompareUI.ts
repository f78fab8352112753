/*
 * Holds the two text labels of the bird comparison and takes no touches, as its touch mode is
 * none.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";

export class BirdCompareUI extends LayoutEUI {
    declare readonly txtFriend: Label;
    declare readonly txtEnemy: Label;

    constructor() {
        super("BIRD_COMPARE_UI");
        setTouch(this, "none");
    }
}
