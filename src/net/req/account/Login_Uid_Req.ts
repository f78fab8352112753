import { SceneID } from "../../../core/scene/SceneID";
import { Notice } from "../../../model/notify";
import type { ReplyTo } from "../../api/Api";
import { TimeProxy } from "../../clock/TimeProxy";

import { Store_Login_Req } from "../../store/Store_Login_Req";
import { StoreProxy } from "../../store/StoreProxy";
import { AccountReq } from "./AccountReq";

/** The developer's way into any account; the server lets only developers pass. */
export class Login_Uid_Req extends AccountReq<"login_uid"> {
    private readonly storeReq = new Store_Login_Req();

    constructor() {
        super("login_uid");
        this.storeReq.initCallback(this.enter, this);
    }

    send(uid: string): void {
        this.post(uid);
    }

    override decodeData(reply: ReplyTo<"login_uid">): void {
        super.decodeData(reply);
        this.storeReq.send();
    }

    private enter(document: string | null): void {
        if (document) {
            StoreProxy.instance.loadData = document;
            TimeProxy.instance.checkOffline();
            Notice.scene(SceneID.HOME, null, true);
        } else {
            StoreProxy.instance.startNew();
            Notice.scene(SceneID.PROLOGUE);
        }
        TimeProxy.instance.start();
    }
}
