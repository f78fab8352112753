/*
 * Posts the topic text unchanged, without trimming or checking it.
 */
import { TokenReq } from "../../TokenReq";

export class Gm_Topic_Req extends TokenReq<"gm_set_topic"> {
    constructor() {
        super("gm_set_topic");
    }

    send(text: string): void {
        this.post(text);
    }
}
