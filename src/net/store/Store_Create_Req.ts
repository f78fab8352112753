/*
 * Registers a new player's nickname together with the current save data. The reply supplies the
 * store's timestamp and the content for `MailProxy`, which are taken over before the request
 * finishes.
 */
import type { ReplyTo } from "../api/Api";
import { MailProxy } from "../req/mail/MailProxy";
import { TokenReq } from "../TokenReq";
import { StoreProxy } from "./StoreProxy";

/** Gives a new player a name and the first save. */
export class Store_Create_Req extends TokenReq<"createstore", []> {
    /**
     * Held from `send` until the reply, of which `decodeData` reads only content and timestamp.
     */
    private nickname = "";

    constructor() {
        super("createstore");
    }

    send(nickname: string): void {
        this.nickname = nickname;
        this.post({ nickname, data: StoreProxy.instance.saveData }, true);
    }

    override decodeData({ content, timestamp }: ReplyTo<"createstore">): void {
        const { store } = StoreProxy.instance;
        store.nickname = this.nickname;
        store.timestamp = timestamp;
        MailProxy.instance.initilize(content);
        this.finish();
    }
}
