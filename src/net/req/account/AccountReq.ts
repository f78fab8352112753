import { BaseReq, type Reply } from "../../BaseReq";
import { type AccountRecord, AccountVO } from "../../store/AccountVO";
import { StoreProxy } from "../../store/StoreProxy";

/** A way to log in: an accepted reply brings the account. */
export class AccountReq extends BaseReq<[]> {
    override decodeData({ content }: Reply<AccountRecord>): void {
        StoreProxy.instance.cache.account = new AccountVO(content);
        this.finish();
    }
}
