/*
 * Fetches chat lines for the staff and wraps each record in a `ChatData`, in the order of the
 * reply, before the callback gets them.
 */
import { ChatData } from "../../../model/chat/ChatData";
import type { ReplyTo } from "../../api/Api";
import { TokenReq } from "../../TokenReq";

export class Gm_Chat_Getall_Req extends TokenReq<"gm_chat_getall", [lines: ChatData[]]> {
    constructor() {
        super("gm_chat_getall");
    }

    send(): void {
        this.post("");
    }

    override decodeData({ content }: ReplyTo<"gm_chat_getall">): void {
        this.finish(content.map(record => new ChatData(record)));
    }
}
