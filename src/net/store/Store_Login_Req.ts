import { Lang } from "../../config/Lang";
import { ChatProxy } from "../../model/chat/ChatProxy";
import { Notice } from "../../model/notify";
import { UnionProxy } from "../../model/union/UnionProxy";
import type { ReplyTo } from "../api/Api";
import { NetText } from "../NetText";
import { TicketReq } from "../req/account/TicketReq";
import { MailProxy } from "../req/mail/MailProxy";
import { renewPage } from "./renewPage";
import { StoreProxy } from "./StoreProxy";

/** Seconds until the waiting indicator shows, if the page's own question takes longer than the server's answer. */
const WAIT = 1;

/** Opens the save of the account that has just logged in; gives its text, or null for a new player. */
export class Store_Login_Req extends TicketReq<"loginstore", [document: string | null]> {
    /** A page older than the game would drop from the save what it does not know. */
    private isRenewing = Promise.resolve(false);

    constructor() {
        super("loginstore");
    }

    send(): void {
        const { serverid, account } = StoreProxy.instance.cache;
        this.isRenewing = renewPage();
        this.post({ sid: serverid, uid: account?.uid, ticket: account?.ticket });
    }

    override async decodeData({ content, timestamp }: ReplyTo<"loginstore">): Promise<void> {
        Notice.wait(WAIT, null);
        if (await this.isRenewing.finally(() => Notice.endWait())) return;
        if (content.store && !isWhole(content.store.data)) {
            Notice.confirm(Lang.load(NetText.SAVE_DAMAGED));
            this.drop("refused");
            return;
        }
        MailProxy.instance.initilize(content.mail);
        StoreProxy.instance.store.initilize(content, timestamp);
        UnionProxy.instance.initilize(content.union_id);
        ChatProxy.instance.startNew();
        this.finish(content.store?.data ?? null);
    }
}

/** A truncated document would load as a new player, whose next save would overwrite it. */
function isWhole(text: string): boolean {
    try {
        return Array.isArray(JSON.parse(text).lord.main.hero);
    } catch {
        return false;
    }
}
