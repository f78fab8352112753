const MARK = "gcm.";
const STORE = "keys";
const IV = 12;

/** Shared by parallel calls: a second key would make passwords encrypted with the first one unreadable. */
let key: Promise<CryptoKey> | null = null;

/** Encrypts a password for local storage; empty where the browser cannot encrypt. */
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

/** Decrypts a stored password; older versions stored plain text. Empty when the key is lost. */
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

/** The key is not extractable and lies in IndexedDB; without that it lasts until the page is closed. */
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
