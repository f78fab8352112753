const MARK = "gcm.";
const STORE = "keys";
const IV = 12;

/** Only where the page has no database of its own. */
let keyInMemory: CryptoKey | null = null;

/** A remembered password as it may lie in local storage; empty where the device cannot protect it. */
export async function protectCredential(text: string): Promise<string> {
    try {
        const iv = crypto.getRandomValues(new Uint8Array(IV));
        const secret = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, await deviceKey(), new TextEncoder().encode(text));
        return MARK + btoa(String.fromCharCode(...iv, ...new Uint8Array(secret)));
    } catch (error) {
        console.warn(error);
        return "";
    }
}

/** The password of a stored login, which older ones hold in the clear; empty when its key is gone. */
export async function revealCredential(stored: string): Promise<string> {
    if (!stored.startsWith(MARK)) return stored;
    try {
        const bytes = Uint8Array.from(atob(stored.slice(MARK.length)), sign => sign.charCodeAt(0));
        const text = await crypto.subtle.decrypt({ name: "AES-GCM", iv: bytes.subarray(0, IV) }, await deviceKey(), bytes.subarray(IV));
        return new TextDecoder().decode(text);
    } catch (error) {
        console.warn(error);
        return "";
    }
}

/** The browser keeps the key and never gives out its bytes. */
async function deviceKey(): Promise<CryptoKey> {
    const make = () => crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, ["encrypt", "decrypt"]);
    if (typeof indexedDB === "undefined") {
        keyInMemory ??= await make();
        return keyInMemory;
    }
    const opening = indexedDB.open("login", 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
    const database = await result(opening);
    const keys = () => database.transaction(STORE, "readwrite").objectStore(STORE);
    try {
        const kept = await result<CryptoKey | undefined>(keys().get("device"));
        if (kept) return kept;
        const key = await make();
        await result(keys().put(key, "device"));
        return key;
    } finally {
        database.close();
    }
}

function result<T>(request: IDBRequest<T>): Promise<T> {
    return new Promise((done, fail) => {
        request.onsuccess = () => done(request.result);
        request.onerror = () => fail(request.error);
    });
}
