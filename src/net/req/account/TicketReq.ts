import type { Asked } from "../../api/Api";
import { BaseReq } from "../../BaseReq";
import { HttpProxy } from "../../HttpProxy";
import { StoreProxy } from "../../store/StoreProxy";
import { Login_Req } from "./Login_Req";

/**
 * A request before the save is open, authenticated by the ticket of the login. The ticket expires when the account logs in elsewhere:
 * then this logs in again with the stored credentials, and repeats the request.
 */
export class TicketReq<R extends "loginstore" | "cert_submit", Result extends unknown[]> extends BaseReq<R, Result> {
    private isAgain = false;

    protected override post(payload: Asked<R>): void {
        this.isAgain = false;
        super.post(payload);
    }

    override makeUp(): boolean {
        const { cache } = StoreProxy.instance;
        const { account } = cache;
        if (this.isAgain || !account) return false;
        this.isAgain = true;
        const login = new Login_Req();
        login.initCallback(
            () => {
                Object.assign(this.source_data, { ticket: cache.account?.ticket });
                HttpProxy.instance.send(this, false);
            },
            null,
            why => {
                if (why === "refused") cache.account = null;
                this.drop(why);
            },
        );
        login.send(false, account.channel, account.username, account.password);
        return true;
    }
}
