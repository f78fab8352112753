import type { ReplyTo } from "../../api/Api";
import { BaseReq } from "../../BaseReq";
import { StoreProxy } from "../../store/StoreProxy";

/** Logs a member of the staff in; from then on the token is his. */
export class Gm_Login_Req extends BaseReq<"gm_login", []> {
    constructor() {
        super("gm_login");
    }

    send(username: string, password: string): void {
        this.post({ username, password });
    }

    override decodeData({ content }: ReplyTo<"gm_login">): void {
        StoreProxy.instance.store.token = content;
        this.finish();
    }
}
