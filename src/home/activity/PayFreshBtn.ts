/*
 * Counts down the newcomer offers on the button and opens their window on touch.
 */
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Label } from "../../engine/Label";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { HomeActivityBtn } from "./HomeActivityBtn";

/** The offers for newcomers. */
export class PayFreshBtn extends HomeActivityBtn {
    declare readonly txtTime: Label;

    constructor() {
        super("PAY_FRESH_BTN");
        // Fills in the time at once, so the button does not appear with the placeholder of its
        // layout.
        this.update();
    }

    override update(): void {
        const { isTimeout, isAllBuy, leftTime } = IndentProxy.instance.fresh;
        this.txtTime.visible = !isTimeout;
        if (!isTimeout) this.txtTime.text = TxtUtils.convertTimeDHMS(leftTime);
        // Either reason is enough: the time has run out, or there is nothing left to buy.
        this.kill = isTimeout || isAllBuy;
    }

    override executeDown(): void {
        void this._panel.open("PayFreshPanel");
    }
}
