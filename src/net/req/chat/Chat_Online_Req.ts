import { TokenReq } from "../../TokenReq";

/** Asks how many players are in the chat. */
export class Chat_Online_Req extends TokenReq<"chat_online"> {
    constructor() {
        super("chat_online", true);
    }

    send(): void {
        this.post("");
    }
}
