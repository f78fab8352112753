import { TokenReq } from "../../TokenReq";

/** Fetches the recent lines of the chat. */
export class Chat_Open_Req extends TokenReq<"chat_open"> {
    constructor() {
        super("chat_open", true);
    }

    send(): void {
        this.post("");
    }
}
