import type { ReplyTo } from "../../api/Api";
import type { AccountApi } from "../../api/account";
import { BaseReq } from "../../BaseReq";
import { AccountVO } from "../../store/AccountVO";
import { StoreProxy } from "../../store/StoreProxy";

/** A way to log in: an accepted reply brings the account. */
export class AccountReq<R extends Extract<keyof AccountApi, "login" | "login_third" | "login_uid" | "register">> extends BaseReq<R, []> {
    override decodeData({ content }: ReplyTo<R>): void {
        StoreProxy.instance.cache.account = new AccountVO(content);
        this.finish();
    }
}
