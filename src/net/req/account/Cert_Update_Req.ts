import { BaseReq } from "../../BaseReq";
import { StoreProxy } from "../../store/StoreProxy";

/** Tells an age that another platform has proved. */
export class Cert_Update_Req extends BaseReq<"update_cert"> {
    constructor() {
        super("update_cert");
    }

    send(age: number): void {
        this.post({ age, uid: StoreProxy.instance.cache.account?.uid });
    }
}
