import { ChatData } from "../../../model/chat/ChatData";
import type { Reply } from "../../api/Api";
import type { ChatRecord } from "../../api/social";
import { TokenReq } from "../../TokenReq";

export class Gm_Chat_Getall_Req extends TokenReq<"gm_chat_getall", [lines: ChatData[]]> {
    constructor() {
        super("gm_chat_getall");
    }

    send(): void {
        this.post("");
    }

    override decodeData({ content }: Reply<ChatRecord[]>): void {
        this.finish(content.map(record => new ChatData(record)));
    }
}
