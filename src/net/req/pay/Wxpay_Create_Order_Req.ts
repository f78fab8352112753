/*
 * Asks for an order on the wxpay route; the payload is the product number.
 */
import { TokenReq } from "../../TokenReq";

export class Wxpay_Create_Order_Req extends TokenReq<"wxpay_create_order"> {
    constructor() {
        super("wxpay_create_order", true);
    }

    send(product: number): void {
        this.post(product);
    }
}
