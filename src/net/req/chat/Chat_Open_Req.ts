import { ChatData } from "../../../model/chat/ChatData";
import { ChatProxy } from "../../../model/chat/ChatProxy";
import type { ReplyTo } from "../../api/Api";
import { TokenReq } from "../../TokenReq";

/** Fetches the recent lines of the chat. */
export class Chat_Open_Req extends TokenReq<"chat_open"> {
    constructor() {
        super("chat_open", true);
    }

    send(): void {
        this.post("");
    }

    override decodeData(reply: ReplyTo<"chat_open">): void {
        const { topic, list, friendCache } = reply.content;
        const [everybody, friends] = ChatProxy.instance.handles;
        ChatProxy.instance.topic = topic;
        if (list) everybody.list = list.map(record => new ChatData(record));
        if (friendCache) {
            friends.list = friendCache.map(text => {
                const line = new ChatData(JSON.parse(text));
                line.isFriendCache = true;
                return line;
            });
        }
        super.decodeData(reply);
    }
}
