/*
 * Logs in by uid alone and goes straight on to the player's store, whose callback enters the game.
 */
import type { ReplyTo } from "../../api/Api";
import { enterGame } from "../../store/enterGame";
import { Store_Login_Req } from "../../store/Store_Login_Req";
import { AccountReq } from "./AccountReq";

/** The developer's way into any account; the server lets only developers pass. */
export class Login_Uid_Req extends AccountReq<"login_uid"> {
    private readonly storeReq = new Store_Login_Req();

    constructor() {
        super("login_uid");
        this.storeReq.initCallback(enterGame);
    }

    send(uid: string): void {
        this.post(uid);
    }

    override decodeData(reply: ReplyTo<"login_uid">): void {
        // Caches the account and finishes this request before the store request starts.
        super.decodeData(reply);
        this.storeReq.send();
    }
}
