/*
 * Removes a friend by uid, without touching the list in `FriendProxy`.
 */
import { TokenReq } from "../../TokenReq";

export class Friend_Del_Req extends TokenReq<"friend_remove"> {
    constructor() {
        super("friend_remove", true);
    }

    send(uid: number): void {
        this.post(uid);
    }
}
