import { Lang } from "../../config/Lang";
import { Notice } from "../../model/notify";
import { UnionProxy } from "../../model/union/UnionProxy";
import type { ReplyTo } from "../api/Api";
import { BaseReq } from "../BaseReq";
import { NetText } from "../NetText";
import { MailProxy } from "../req/mail/MailProxy";
import { StoreProxy } from "./StoreProxy";

/** Opens the save of the account that has just logged in; gives its text, or null for a new player. */
export class Store_Login_Req extends BaseReq<"loginstore", [document: string | null]> {
    constructor() {
        super("loginstore");
    }

    send(): void {
        const { serverid, account } = StoreProxy.instance.cache;
        this.post({ sid: serverid, uid: account?.uid, ticket: account?.ticket });
    }

    override decodeData({ content, timestamp }: ReplyTo<"loginstore">): void {
        if (content.store && !isWhole(content.store.data)) {
            Notice.confirm(Lang.load(NetText.SAVE_DAMAGED));
            this.drop("refused");
            return;
        }
        MailProxy.instance.initilize(content.mail);
        StoreProxy.instance.store.initilize(content, timestamp);
        UnionProxy.instance.initilize(content.union_id);
        this.finish(content.store?.data ?? null);
    }
}

/** A document without its lord would load as a new player, whose next save would replace it. */
function isWhole(text: string): boolean {
    try {
        return Array.isArray(JSON.parse(text).lord.main.hero);
    } catch {
        return false;
    }
}
