import type { Label } from "../../../engine/Label";
import { LayoutEUI } from "../../panel/LayoutEUI";

/** A box with a message. */
export class TipKuangUI extends LayoutEUI {
    declare readonly txt: Label;

    constructor() {
        super("TIP_KUANG_UI");
    }
}
