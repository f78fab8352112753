/*
 * Turns down a friend request; unlike agreeing, this leaves `listLoaded` as it is.
 */
import { TokenReq } from "../../TokenReq";

export class Friend_Apply_Refuse_Req extends TokenReq<"friend_apply_refuse"> {
    constructor() {
        super("friend_apply_refuse", true);
    }

    send(uid: number): void {
        this.post(uid);
    }
}
