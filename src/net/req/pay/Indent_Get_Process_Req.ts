import { TokenReq } from "../../TokenReq";

export interface PendingOrder {
    order_id: string;
    /** The product. */
    shopid: number;
    create_time: string;
}

/** Asks for paid orders that were never granted. */
export class Indent_Get_Process_Req extends TokenReq<[orders: PendingOrder[]]> {
    constructor() {
        super("indent_get_process", true);
    }

    send(): void {
        this.post();
    }
}
