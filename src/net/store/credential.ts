const MARK = "gcm.";
const STORE = "keys";
const IV = 12;

/** One for all who ask at the same time: a second key would make the first one's passwords unreadable. */
let key: Promise<CryptoKey> | null = null;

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

function deviceKey(): Promise<CryptoKey> {
    key ??= openKey().catch(error => {
        key = null;
        throw error;
    });
    return key;
}

/** The browser keeps the key and never gives out its bytes; without a database of its own the page has it until it closes. */
async function openKey(): Promise<CryptoKey> {
    const make = () => crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, ["encrypt", "decrypt"]);
    if (typeof indexedDB === "undefined") return make();
    const opening = indexedDB.open("login", 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
    const database = await result(opening);
    const keys = () => database.transaction(STORE, "readwrite").objectStore(STORE);
    try {
        const kept = await result<CryptoKey | undefined>(keys().get("device"));
        if (kept) return kept;
        const made = await make();
        await result(keys().put(made, "device"));
        return made;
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
