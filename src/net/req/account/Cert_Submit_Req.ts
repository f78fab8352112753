/*
 * Posts the typed id number and name with the cached account's uid and ticket, read when sending;
 * without an account both are undefined.
 */
import type { Answered } from "../../api/Api";
import { StoreProxy } from "../../store/StoreProxy";
import { TicketReq } from "./TicketReq";

/** Proves the player's age. */
export class Cert_Submit_Req extends TicketReq<"cert_submit", [Answered<"cert_submit">]> {
    constructor() {
        super("cert_submit");
    }

    send(idNum: string, name: string): void {
        const { account } = StoreProxy.instance.cache;
        this.post({ idNum, name, uid: account?.uid, ticket: account?.ticket });
    }
}
