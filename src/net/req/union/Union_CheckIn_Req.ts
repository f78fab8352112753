/*
 * Posts the check-in with an empty text; TokenReq handles the reply.
 */
import { TokenReq } from "../../TokenReq";

export class Union_CheckIn_Req extends TokenReq<"union_checkin"> {
    constructor() {
        super("union_checkin", true);
    }

    send(): void {
        this.post("");
    }
}
