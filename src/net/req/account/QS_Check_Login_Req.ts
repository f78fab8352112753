/*
 * Posts token and uid, and passes on the uid from the reply rather than the one sent.
 */
import type { ReplyTo } from "../../api/Api";
import { BaseReq } from "../../BaseReq";

/** Has the server check a login of the QuickSDK page. */
export class QS_Check_Login_Req extends BaseReq<"check_login_info", [uid: string]> {
    constructor() {
        super("check_login_info");
    }

    send(token: string, uid: string): void {
        this.post({ token, uid }, true);
    }

    override decodeData({ content }: ReplyTo<"check_login_info">): void {
        // Number 1 and text "1" both pass; any other result counts as refused.
        if (String(content.result) === "1") this.finish(content.uid);
        else this.drop("refused");
    }
}
