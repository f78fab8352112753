/*
 * Posts an empty payload and adds, through `beside`, whatever `Session.known()` returns at the
 * moment the getter is read.
 */
import type { Beside } from "../../api/store";
import { Session } from "../../Session";
import { TokenReq } from "../../TokenReq";

/** Fetches the recent lines of the chat. */
export class Chat_Open_Req extends TokenReq<"chat_open"> {
    override readonly waits = true;

    constructor() {
        super("chat_open", true);
    }

    send(): void {
        this.post("");
    }

    protected override get beside(): Partial<Beside> {
        return { known: Session.known() };
    }
}
