/*
 * Sends a new name and changes the local nickname only when the reply is decoded.
 */
import type { ReplyTo } from "../../api/Api";
import { StoreProxy } from "../../store/StoreProxy";
import { TokenReq } from "../../TokenReq";

export class Rename_Req extends TokenReq<"rename"> {
    constructor() {
        super("rename", true);
    }

    send(name: string): void {
        this.post(name);
    }

    override decodeData(reply: ReplyTo<"rename">): void {
        // Set before the inherited decoding, so that whatever this triggers finds the new name.
        StoreProxy.instance.store.nickname = String(this.source_data);
        super.decodeData(reply);
    }
}
