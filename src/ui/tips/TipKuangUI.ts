import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Label } from "../../engine/Label";

/** A box with a message. */
export class TipKuangUI extends LayoutEUI {
    declare readonly txt: Label;

    constructor() {
        super("TIP_KUANG_UI");
    }
}
