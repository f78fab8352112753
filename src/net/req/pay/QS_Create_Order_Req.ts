/*
 * Asks for an order on the quicksdk route; the payload is the product number.
 */
import { TokenReq } from "../../TokenReq";

export class QS_Create_Order_Req extends TokenReq<"quicksdk_create_order"> {
    constructor() {
        super("quicksdk_create_order", true);
    }

    send(product: number): void {
        this.post(product);
    }
}
