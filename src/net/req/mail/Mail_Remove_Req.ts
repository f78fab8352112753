/*
 * Posts the payload as it comes; its shape is up to the caller.
 */
import { TokenReq } from "../../TokenReq";

export class Mail_Remove_Req extends TokenReq<"mail_remove"> {
    constructor() {
        super("mail_remove", true);
    }

    send(payload: unknown): void {
        this.post(payload);
    }
}
