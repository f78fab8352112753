import { Notice } from "../../../model/notify";
import { BaseReq, type Reply } from "../../BaseReq";

/** Has the server check a login of channel 200; gives what logs in there. */
export class RZ_Check_Login_Req extends BaseReq<[uid: string]> {
    constructor() {
        super("rz_check_login");
    }

    send(token: string, uid: string): void {
        this.post({ token, uid }, true);
    }

    override decodeData({ content }: Reply<string>): void {
        const { status, uid } = JSON.parse(content);
        if (String(status) === "1") this.finish(uid);
        else {
            Notice.popText(`登录信息验证失败（${status}），请重试！`);
            this.drop("refused");
        }
    }
}
