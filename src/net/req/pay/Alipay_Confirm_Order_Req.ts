import { TokenReq } from "../../TokenReq";

/** Shows the server what the shell's payment answered; gives the order to confirm. */
export class Alipay_Confirm_Order_Req extends TokenReq<"alipay_confirm_order"> {
    constructor() {
        super("alipay_confirm_order", true);
    }

    send(result: string): void {
        this.post(result, true);
    }
}
