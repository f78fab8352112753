import { BaseReq } from "../../BaseReq";
import { StoreProxy } from "../../store/StoreProxy";

/** Proves the player's age. */
export class Cert_Submit_Req extends BaseReq<"cert_submit"> {
    constructor() {
        super("cert_submit");
    }

    send(idNum: string, name: string): void {
        const { account } = StoreProxy.instance.cache;
        this.post({ idNum, name, uid: account?.uid, ticket: account?.ticket });
    }
}
