/*
 * Posts token and uid, then either finishes with the uid from the reply or tells the player of the
 * refusal and drops the request.
 */
import { Lang } from "../../../config/Lang";
import { Notice } from "../../../model/notify";
import type { ReplyTo } from "../../api/Api";
import { BaseReq } from "../../BaseReq";
import { NetText } from "../../NetText";

/** Has the server check a login of channel 200; gives what logs in there. */
export class RZ_Check_Login_Req extends BaseReq<"rz_check_login", [uid: string]> {
    constructor() {
        super("rz_check_login");
    }

    send(token: string, uid: string): void {
        this.post({ token, uid }, true);
    }

    override decodeData({ content }: ReplyTo<"rz_check_login">): void {
        // The content is JSON text of its own, so it needs parsing here before its status can be
        // read.
        const { status, uid } = JSON.parse(content);
        if (String(status) === "1") this.finish(uid);
        else {
            Notice.popText(Lang.load(NetText.LOGIN_REFUSED, null, status));
            this.drop("refused");
        }
    }
}
