import { ChatData, type ChatRecord } from "../../../model/chat/ChatData";
import type { Reply } from "../../BaseReq";
import { TokenReq } from "../../TokenReq";

export class Gm_Chat_Getall_Req extends TokenReq<[lines: ChatData[]]> {
    constructor() {
        super("gm_chat_getall");
    }

    send(): void {
        this.post();
    }

    override decodeData({ content }: Reply<ChatRecord[]>): void {
        this.finish(content.map(record => new ChatData(record)));
    }
}
