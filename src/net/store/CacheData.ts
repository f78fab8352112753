import type { ServerInforVO } from "../../config/pay/ServerInforVO";
import { ConstData } from "../../core/ConstData";
import { platform } from "../../platform/platform";
import { ServerProxy } from "../../platform/ServerProxy";
import type { AccountVO } from "./AccountVO";
import { protectCredential } from "./credential";

/** What the device remembers of the last login. */
export interface StoredLogin {
    agree: number;
    serverid: number;
    channel: number;
    username: string;
    /** Encrypted: read it with `revealCredential`. */
    password: string;
}

/** The account, and what was chosen on the title screen. */
export class CacheData {
    /** 1 once the player has agreed to the terms. */
    agree = 0;
    serverid = 0;
    serverInfo: ServerInforVO | null = null;
    account: AccountVO | null = null;

    loadLogin(record: Pick<StoredLogin, "agree" | "serverid">): void {
        this.agree = record.agree;
        this.initServerID(record.serverid);
    }

    initServerID(id: number): void {
        this.serverid = id;
        this.serverInfo = ServerProxy.instance.getInfo(id);
    }

    async saveLogin(): Promise<void> {
        const { agree, serverid, account } = this;
        if (!account) return;
        const { channel, username } = account;
        const password = await protectCredential(account.password);
        // a logout during the encryption has cleared the storage
        if (this.account !== account) return;
        platform.saveLocal(ConstData.KEY_LOGIN, JSON.stringify({ agree, serverid, channel, username, password } satisfies StoredLogin));
    }
}
