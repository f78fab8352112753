import { SaveMark } from "../../core/scene/SaveMark";
import { StoreProxy } from "./StoreProxy";
import { isCalm } from "./saveWhenLeft";

/** Timeout in milliseconds. */
const TIMEOUT = 5000;
/** Stores the build that last reloaded the page, so that a stale cached page cannot cause a reload loop. */
const KEY = "RENEWED";

/** Saves and reloads when the server has a newer build, as the files of this one are gone. False when the page is up to date. */
export async function renewPage(): Promise<boolean> {
    const [build, memory] = [ownBuild(), tabMemory()];
    if (!build || !memory || memory.getItem(KEY) === build) return false;
    const line = new AbortController();
    setTimeout(() => line.abort(), TIMEOUT);
    const page = await fetch(location.pathname, { cache: "no-store", signal: line.signal })
        .then(reply => (reply.ok ? reply.text() : ""))
        .catch(() => "");
    if (!page || build.split("\n").every(part => page.includes(part))) return false;
    if (SaveMark.instance.willSave || isCalm()) await StoreProxy.instance.saveAwait();
    memory.setItem(KEY, build);
    location.reload();
    return true;
}

/** True once after such a reload. */
export function isRenewed(): boolean {
    const [build, memory] = [ownBuild(), tabMemory()];
    const old = memory?.getItem(KEY);
    if (!build || !old || old === build) return false;
    memory!.removeItem(KEY);
    return true;
}

/** The addresses of the code and of the files that the page began with, one a line; null where nothing is built. */
function ownBuild(): string | null {
    const code = typeof document === "undefined" ? null : document.querySelector("script[type=module][src]")?.getAttribute("src");
    return code ? [code, ...Object.keys(globalThis.begun ?? {})].join("\n") : null;
}

/** Null where the browser blocks storage. */
function tabMemory(): Storage | null {
    try {
        return sessionStorage;
    } catch {
        return null;
    }
}
