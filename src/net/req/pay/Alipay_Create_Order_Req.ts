/*
 * Asks the server for an Alipay order; the payload is the bare product number.
 */
import { TokenReq } from "../../TokenReq";

export class Alipay_Create_Order_Req extends TokenReq<"alipay_create_order"> {
    constructor() {
        super("alipay_create_order", true);
    }

    send(product: number): void {
        this.post(product);
    }
}
