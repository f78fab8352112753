import { TokenReq } from "../../TokenReq";

/** Mutes a player for 2 hours, 1, 3, 7 or 30 days (0 to 4). */
export class Gm_Chat_Addblack_Req extends TokenReq<"gm_chat_addblack"> {
    constructor() {
        super("gm_chat_addblack");
    }

    send(uid: number, index: number): void {
        this.post({ uid, index });
    }
}
