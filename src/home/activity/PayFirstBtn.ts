/*
 * Opens the window of the first purchase gift and marks itself for removal once the gift counter
 * is finished, which also ends that window.
 */
import { Counter } from "../../config/ids/Counter";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { HomeActivityBtn } from "./HomeActivityBtn";

/** The gift for the first purchase. */
export class PayFirstBtn extends HomeActivityBtn {
    constructor() {
        super("PAY_FIRST_BTN");
    }

    override update(): void {
        this.kill = MarkProxy.instance.isFinish(Counter.FIRST_PAY_GIFT);
    }

    override executeDown(): void {
        void this._panel.open("PayFirstPanel");
    }
}
