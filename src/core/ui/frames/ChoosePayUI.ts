/*
 * Builds the CHOOSE_PAY_UI layout and registers its two images for touch, which super() must have
 * set.
 */
import type { Image } from "../../../engine/Image";
import { LayoutEUI } from "../../panel/LayoutEUI";

export class ChoosePayUI extends LayoutEUI {
    declare readonly btnAlipay: Image;
    declare readonly btnWxpay: Image;

    constructor() {
        super("CHOOSE_PAY_UI");
        this.initDisplayTouch([this.btnAlipay, this.btnWxpay]);
    }
}
