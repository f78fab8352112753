import type { Reply } from "../../BaseReq";
import { StoreProxy } from "../../store/StoreProxy";
import { TokenReq } from "../../TokenReq";

export class Rename_Req extends TokenReq {
    constructor() {
        super("rename", true);
    }

    send(name: string): void {
        this.post(name);
    }

    override decodeData(reply: Reply): void {
        StoreProxy.instance.store.nickname = String(this.source_data);
        super.decodeData(reply);
    }
}
