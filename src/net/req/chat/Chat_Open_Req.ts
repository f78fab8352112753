import { ChatData, type ChatRecord } from "../../../model/chat/ChatData";
import { ChatProxy } from "../../../model/chat/ChatProxy";
import type { Reply } from "../../BaseReq";
import { TokenReq } from "../../TokenReq";

interface ChatContent {
    topic: string;
    list?: ChatRecord[] | null;
    /** JSON texts of private lines that came while the player was away. */
    friendCache?: string[] | null;
}

/** Fetches the recent lines of the chat. */
export class Chat_Open_Req extends TokenReq<[content: ChatContent]> {
    constructor() {
        super("chat_open", true);
    }

    send(): void {
        this.post();
    }

    override decodeData(reply: Reply<ChatContent>): void {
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
