import { ConstData } from "../core/ConstData";
import type { StoredLogin } from "../net/store/CacheData";
import { revealCredential } from "../net/store/credential";
import { platform } from "../platform/platform";

/** The login that the device remembers, its credential readable; null when there is none to use. */
export async function storedLogin(): Promise<StoredLogin | null> {
    const record = await platform.loadLocal<StoredLogin>(ConstData.KEY_LOGIN);
    if (typeof record?.password !== "string") return null;
    const password = await revealCredential(record.password);
    return password ? { ...record, password } : null;
}
