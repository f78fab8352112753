import { BaseReq } from "../../BaseReq";
import { StoreProxy } from "../../store/StoreProxy";

/** Proves the player's age. */
export class Cert_Submit_Req extends BaseReq {
    constructor() {
        super("cert_submit");
    }

    send(idNum: string, name: string): void {
        this.post({ idNum, name, uid: StoreProxy.instance.cache.account?.uid });
    }
}
