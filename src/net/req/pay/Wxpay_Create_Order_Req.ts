import { TokenReq } from "../../TokenReq";

export interface WxpayOrder {
    id: string;
    /** The shell reads it. */
    detail: object;
}

export class Wxpay_Create_Order_Req extends TokenReq<[order: WxpayOrder]> {
    constructor() {
        super("wxpay_create_order", true);
    }

    send(product: number): void {
        this.post(product);
    }
}
