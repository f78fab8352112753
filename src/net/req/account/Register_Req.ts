/*
 * Posts the chosen name and password; the inherited decoding caches the account when accepted.
 */
import { AccountReq } from "./AccountReq";

export class Register_Req extends AccountReq<"register"> {
    constructor() {
        super("register");
    }

    send(channel: number, username: string, password: string): void {
        this.post({ channel, username, password });
    }
}
