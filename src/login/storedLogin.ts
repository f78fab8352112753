import { ConstData } from "../core/ConstData";
import type { StoredLogin } from "../net/store/CacheData";
import { revealCredential } from "../net/store/credential";
import { platform } from "../platform/platform";

/** The login that the device remembers, its password readable; empty where the browser could not encrypt it or has lost the key. */
export async function storedLogin(): Promise<StoredLogin | null> {
    const record = await platform.loadLocal<StoredLogin>(ConstData.KEY_LOGIN);
    if (typeof record?.password !== "string") return null;
    return { ...record, password: await revealCredential(record.password) };
}
