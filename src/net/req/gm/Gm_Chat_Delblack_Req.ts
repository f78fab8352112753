/*
 * Lifts a chat mute; `Number` turns a uid given as text into a number.
 */
import { TokenReq } from "../../TokenReq";

export class Gm_Chat_Delblack_Req extends TokenReq<"gm_chat_delblack"> {
    constructor() {
        super("gm_chat_delblack");
    }

    send(uid: number): void {
        this.post(Number(uid));
    }
}
