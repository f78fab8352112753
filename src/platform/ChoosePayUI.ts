/*
 * Binds the `CHOOSE_PAY_UI` layout and makes its two payment buttons touchable.
 */
import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Box } from "../engine/Box";

export class ChoosePayUI extends LayoutEUI {
    /**
     * `declare` emits no field that could overwrite what the base constructor assigned.
     */
    declare readonly btnAlipay: Box;
    declare readonly btnWxpay: Box;

    constructor() {
        super("CHOOSE_PAY_UI");
        this.initDisplayTouch([this.btnAlipay, this.btnWxpay]);
    }
}
